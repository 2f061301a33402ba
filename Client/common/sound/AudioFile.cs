/*
 * Lists sounds as enumeration members, grouped by where they are used, so that callers pass a
 * checked name instead of a text. AudioHelper takes any of these types and turns the member into
 * its id with ToString; neither the type nor the number reaches the audio engine. Renaming a
 * member therefore changes which sound is asked for.
 */
namespace com.stonecrow.vyr.sounds;

/// <summary>The ids of the sounds: a member's name is what <c>content/sounds.txt</c> knows it by.</summary>
public static partial class AudioFile
{
    /// <summary>
    /// Tracks belong in AudioHelper.PlayMusic, which obeys the music switch and replaces the track
    /// before; PlaySound would obey the switch for sounds instead.
    /// </summary>
    public enum MainMusic
    {
        ItemMusicWaiting, ItemMusicMenu,
    }

    public enum MainEvent
    {
        ItemMsgVictory, ItemMsgDefeat, ItemMsgLevelUp, ItemMsgUpgComplete, ItemMsgAchievement, ItemMsgClanmateNeedsTroop,
    }

    /// <summary>
    /// The underscores and small letters are part of the ids, so these names cannot be brought into
    /// line with the others here alone.
    /// </summary>
    public enum PanelTransition
    {
        Int_none, Int_transition1, Int_transition2, Int_transition4, Int_reward, Int_player_data,
    }

    /// <summary>
    /// ItemIntVictory and ItemIntDefeat stand in BattleGUI too, ItemButtonTapActive and
    /// ItemIntLotterySpin in GUIPlaySoundItem. As the type is dropped from the id, both members of
    /// such a pair ask for the same sound.
    /// </summary>
    public enum MainGUI
    {
        ItemIntRegionOpen, ItemIntRegionClose, ItemIntMissionOpen, ItemIntUpgrade, ItemIntLevelUp, ItemIntAchievement,
        ItemIntTournamentOver, ItemIntBattleTourJoin, ItemIntBattleGetReady, ItemIntVictory, ItemIntDefeat, ItemIntStar,
        ItemIntScore1, ItemIntScore2, ItemIntScore4, ItemIntSecondaryFailed, ItemIntAward, ItemIntDouble, ItemIntHint,
        ItemIntInfoWeapon, ItemIntPremiumBonus, ItemIntSale, ItemIntBattlePrepare, ItemIntBattleTimer, ItemIntWWResults,
        ItemIntBoxOpen, ItemIntLotterySpin, ItemIntLotteryStop, ItemIntLotteryPrize, ItemIntDailyWinBonus, ItemMsgLotPrizeBad,
        ItemMsgLotPrizeGood, ItemMsgLotPrizeExcellent, ItemMsgLotPrizeEpic, ItemMsgLotInvite, ItemButtonTapActive,
        ItemIntListSelect,
    }

    public enum BattleMusic
    {
        ItemMusicBattleBuilding, ItemMusicBattleAction,
    }

    /// <summary>
    /// ItemMsgUpgComplete is also in MainEvent and gives the same id; renaming one of the two would
    /// part them.
    /// </summary>
    public enum BattleEvent
    {
        ItemMsgInsRes, ItemMsgInsEnergy, ItemMsgOurBaseUnderAttack, ItemMsgOurUnitUnderAttack, ItemMsgMineExploded,
        ItemMsgAlliedBaseUnderAttack, ItemMsgAlliedUnitUnderAttack, ItemMsgOurBldDestroyed, ItemMsgEnemyDetected,
        ItemMsgHiddenEnemy, ItemMsgHiddenOur, ItemMsgMinefield, ItemMsgFlagCaptured, ItemMsgFlagLost, ItemMsgBldComplete,
        ItemMsgUpgComplete, ItemMsgContDetected, ItemMsgResReceived, ItemMsgYouControlFlags, ItemMsgEnemyControlsFlags,
        ItemMsgSpaceReady, ItemMsgNuclearReady, ItemMsgSpaceDetected, ItemMsgNuclearDetected, ItemMsgNeedCP, ItemMsgDeployBegin,
        ItemMsgPlaceBuilding, ItemMsgBoostActivated, ItemMsgTroopActivated, ItemMsgTroopArrived, ItemMsgPrimaryObjComplete,
        ItemMsgPrimaryObjFailed, ItemMsgSecondaryObjComplete, ItemMsgSecondaryObjFailed, ItemMsgNotEnothCredits, ItemMsgObjNew,
        ItemMsgPointCaptured, ItemMsgPointLost,
    }

    public enum BattleBuildings
    {
        ItemBuildingStart, ItemBuildingLoop, ItemBuildingEnd, ItemBuildingRepair, ItemBuildingWorkStart, ItemBuildingWorkLoop,
        ItemBuildingWorkEnd, ItemBuildingSpaceWorkLoop, ItemBuildingSpaceWorkStart,
    }

    public enum BattleGUI
    {
        ItemBuildingMenuOpen, ItemActF1Group, ItemActionDenied, ItemIntMove, ItemIntAssaultMove, ItemIntAttack, ItemIntMenuOpen,
        ItemIntBuildingDenied, ItemIntBombard, ItemIntAttackGround, ItemIntMineSet, ItemIntMineSweep, ItemIntAviaRebase,
        ItemIntBuildingMove, ItemIntSuperPoint, ItemIntTimerSuperweapon, ItemIntTimerSuperweaponEnd, ItemIntTimerBattleStart,
        ItemBattleChatSending, ItemBattleChatIncoming, ItemBattleChatPoint, ItemIntVictory, ItemIntDefeat,
    }

    public static class BattleUnits
    {
        /// <summary>
        /// The numbers must stay distinct, since ToString cannot tell apart two members that share
        /// one. A number without a member, such as 102, becomes the id "102" and not a unit's
        /// sound.
        /// </summary>
        public enum Move
        {
            ItemUnitsF1VehMove1 = 100, ItemUnitsF1VehMove2 = 101, ItemUnitsF1NavMove1 = 200, ItemUnitsF1NavMove2 = 201,
            ItemUnitsF1Helicopter1 = 320, ItemUnitsF1FighterUp1 = 340, ItemUnitsF1FighterDown1 = 341, ItemUnitsF1FighterMove1 = 350,
            ItemUnitsF1BomberUp1 = 360, ItemUnitsF1BomberDown1 = 361, ItemUnitsF1BomberMove1 = 370, ItemUnitsF2SubmarineMove1 = 1220,
            ItemUnitsF1Spec1 = 2000, ItemUnitsF1March1 = 2001, ItemUnitsF1Spec2 = 2010, ItemUnitsF1March2 = 2011,
            ItemUnitsF1Spec2Loop = 2012, ItemUnitsF2Spec1 = 2100, ItemUnitsF2March1 = 2101, ItemUnitsF2Spec2 = 2110,
            ItemUnitsF2March2 = 2111, ItemUnitsF2Spec2Loop = 2112, ItemUnitsF2Spec3 = 2120, ItemUnitsF2March3 = 2121,
        }

        public enum Death
        {
            ItemUnitsInfDie,
        }

        public enum Common
        {
            ItemUnitsMineSet, ItemUnitsMineSweep,
        }
    }
}

/// <summary>
/// The choices that the click components offer. They become ids by name as those of AudioFile do,
/// but GUIPlayTriggeredSound takes None as silence. The value 8 has no member, so it would be asked
/// for as "8".
/// </summary>
public enum GUIPlaySoundItem
{
    None = 0, ItemButtonTapActive = 1, ItemButtonTapInactive = 2, ItemIntClick1 = 3, ItemIntClick2 = 4, ItemIntClick3 = 5,
    ItemIntClick4 = 6, ItemButtonTapActive2 = 7, ItemWarningDenied = 9, ItemIntInfo = 10, ItemIntLotterySpin = 11,
    Int_transition_back = 12,
}
