/*
 * Turns each battle event into feedback by choosing a text number, icon, colour and sound, and
 * handing them to a few private helpers that do the checking and sending. Line writes to the feed,
 * Alert adds a warning to it, Signal goes without the feed, and Shortage and BuildingEvent put
 * conditions of their own in front. The class keeps no state: feed, indicators and voices are
 * looked up through Hud at every call, so a battle must be on the screen. Line, Alert and Signal
 * return whether events were allowed, and voices, the popup and the denial sound depend on that
 * result. CreateFinalAnimation stands outside this path.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

using Icon = InfoFeedIconNames;
using Jingle = AudioFile.BattleEvent;
using Tint = InfoFeedIconColors;

/// <summary>Which events a mission lets be announced: the important ones are a part of all.</summary>
public enum ClientUIEventSwitchers : short { Nothing = 0, Important = 255, All = 32767 }

/// <summary>
/// Tells the player what happens: a line in the feed, a sound, a vibration, a voice. Silent while the view catches up, for those who
/// only watch, and for what the mission has switched off. Each event's name says what its text reads.
/// </summary>
public static class BattleUIEventHelper
{
    /// <summary>
    /// RequiresText is used twice in one call: to format the text and as the number that goes to
    /// the feed with it. Both uses must stay the same.
    /// </summary>
    private const int RequiresText = 337, BoostAddedHeader = 370, BoostAddedText = 376;
    private const string CannotTrainText = "兵种目前不可训练";

    /// <summary>
    /// Looked up anew each time. Kept in a static field, it would outlive its battle and point to a
    /// feed that is gone.
    /// </summary>
    private static GUIInfoFeedReconstructor Feed => Hud.GUI2D.InfoFeed;
    private static GUIBattleIndicators Indicators => Hud.GUI2D.BattleIndicators;
    private static AudioBattleVoicesPlayer Voices => Hud.Screen.BattleVoicesPlayer;
    private static bool IsAllowed => TryUIEventAllowed(ClientUIEventSwitchers.Important);

    /// <summary>
    /// The indicator is read as an argument, before Shortage checks anything, so the interface must
    /// exist even when the event turns out to be silent.
    /// </summary>
    public static void InsufficientResources() =>
        Shortage(ClientUIEventSwitchers.All, 300, Icon.Resources, Tint.Yellow, Indicators.Resources, Jingle.ItemMsgInsRes);

    public static void InsufficientEnergy() => Shortage(ClientUIEventSwitchers.All, 301, Icon.Energy, Tint.Blue, Indicators.Energy, Jingle.ItemMsgInsEnergy);

    public static void UnitLimitReached() => Shortage(ClientUIEventSwitchers.All, 302, Icon.Cp, Tint.Orange, Indicators.ControlPoints, null);

    /// <summary>
    /// Asks only for Important, so it still appears in a mission that has switched off the rest,
    /// where the three shortages above stay silent.
    /// </summary>
    public static void YouNeedMoreCPToProduce(int unitNameId) =>
        Shortage(ClientUIEventSwitchers.Important, 325, Icon.Cp, Tint.Orange, Indicators.ControlPoints, Jingle.ItemMsgNeedCP, Texts.Get(unitNameId));

    public static void CannotBuild()
    {
        // Checked here because Line tests only for Important and takes a text number, not finished
        // text.
        if (!TryUIEventAllowed(ClientUIEventSwitchers.All))
            return;
        // This text has no number, so Uncounted fills the place where BuildingContributionRequires
        // passes its own.
        Feed.AddMessage(FixedTexts.Get(CannotTrainText), Icon.Build, Tint.Yellow, null, GUIInfoFeedReconstructor.Uncounted);
        // Played apart from the feed, which gets null as feedback: the sound comes even if the
        // feed doesn't take the line.
        AudioHelper.PlaySound(Jingle.ItemMsgInsRes);
    }

    public static void BuildingContributionRequires(BuildingLevelType level)
    {
        if (IsAllowed)
            Feed.AddMessage(
                ClientBuildingHelper.GetBuildingContributionFmt(level, RequiresText), Icon.Build, Tint.Yellow, null, RequiresText, GUIInfoFeedOptions.None);
    }

    /// <summary>
    /// The false leaves out the vibration, so a loss is only heard; the two completions below
    /// vibrate as well.
    /// </summary>
    public static void OurBuildingIsDestroyed(ClientBuilding building) =>
        BuildingEvent(building, 307, Icon.Building, Tint.Red, Jingle.ItemMsgOurBldDestroyed, false);

    public static void BuildingComplete(ClientBuilding building) => BuildingEvent(building, 311, Icon.Build, Tint.Green, Jingle.ItemMsgBldComplete, true);

    public static void BuildingUpgradeComplete(ClientBuilding building) =>
        BuildingEvent(building, 312, Icon.Upgrade, Tint.Green, Jingle.ItemMsgUpgComplete, true);

    public static void BuildingIsOutOfConstructionArea() => Line(340, Icon.Build, Tint.Red, null);

    public static void BuildingCanNotBeBuiltHere() => Line(313, Icon.Build, Tint.Red, null);

    public static void ReachedMaximumNumberBuildings() => Line(327, Icon.Build, Tint.Red, null);

    public static void ResourceContainerIsDetected(ClientBonusBox container)
    {
        if (Line(314, Icon.Resources, Tint.Yellow, FeedbackNotificatorHelper.Sound(Jingle.ItemMsgContDetected)))
            Voices.TryPlayContainerDetectedVoice(container);
    }

    public static void BoxTakeableDisable(ClientEventObjectType type, bool isWater, bool isPlaySound)
    {
        // A Default object gives 326 on water and 320 on land; any other type gives 348 and 347.
        int text = type == ClientEventObjectType.Default ? isWater ? 326 : 320 : isWater ? 348 : 347;
        // Line stands first, so the text appears even when isPlaySound is false; the flag decides
        // only about the denial sound and vibration.
        if (Line(text, Icon.Resources, Tint.Yellow, null) && isPlaySound)
            Hud.Deny();
    }

    public static void ResourceReceived(int resources) => Alert(315, Icon.Resources, Tint.Yellow, Jingle.ItemMsgResReceived, resources);

    /// <summary>
    /// Both texts receive the name first and the amount second, so a translation has to number its
    /// places in that order.
    /// </summary>
    public static void BonusChestTaked(string name, int amount) => Alert(
        Hud.Battle.BattleType == BattleTypes.MATCHING_BRASK ? 300012 : 300003, Icon.Resources, Tint.Yellow, Jingle.ItemMsgResReceived, name, amount);

    public static void FlagIsCaptured() => Alert(316, Icon.Flage, Tint.Green, Jingle.ItemMsgFlagCaptured);

    public static void FlagIsLost() => Alert(317, Icon.Flage, Tint.Red, Jingle.ItemMsgFlagLost);

    public static void PlayerControlsFlags() => Alert(318, Icon.Flage, Tint.Green, Jingle.ItemMsgYouControlFlags);

    public static void EnemyControlsFlags() => Alert(319, Icon.Flage, Tint.Red, Jingle.ItemMsgEnemyControlsFlags);

    public static void EnemyDetected(IClientEntity entity)
    {
        // True means that events are allowed, not that the feed took the line, so the voice can be
        // tried when the line itself is not shown.
        if (Alert(308, Icon.Enemy, Tint.Red, Jingle.ItemMsgEnemyDetected))
            Voices.TryPlayEnemySpottedVoice(entity);
    }

    public static void EnemyHiddenDetected(IClientEntity entity)
    {
        if (Alert(295, Icon.Enemy, Tint.Red, Jingle.ItemMsgHiddenEnemy))
            Voices.TryPlayEnemySpottedVoice(entity);
    }

    public static void OurHiddenUnitDetected() => Alert(296, Icon.Unit, Tint.Red, Jingle.ItemMsgHiddenOur);

    public static void OurUnitIsUnderAttack(ClientUnit unit)
    {
        if (Alert(304, Icon.Unit, Tint.Red, Jingle.ItemMsgOurUnitUnderAttack))
            Voices.TryPlayUnderAttackVoice(unit);
    }

    public static void OurBaseIsUnderAttack() => Alert(303, Icon.Building, Tint.Red, Jingle.ItemMsgOurBaseUnderAttack);

    public static void AlliedUnitIsUnderAttack() => Alert(306, Icon.Unit, Tint.Red, Jingle.ItemMsgAlliedUnitUnderAttack);

    public static void AlliedBaseIsUnderAttack() => Alert(305, Icon.Building, Tint.Red, Jingle.ItemMsgAlliedBaseUnderAttack);

    public static void OurUnitExplodedOnMine() => Alert(309, Icon.Mine, Tint.Red, Jingle.ItemMsgMineExploded);

    public static void MineDetected(ClientMine mine)
    {
        if (Alert(310, Icon.Mine, Tint.Yellow, Jingle.ItemMsgMinefield))
            Voices.TryPlayMineSpottedVoice(mine);
    }

    public static void SpaceSystemIsReadyForStrike() => Alert(321, Icon.Space, Tint.Green, Jingle.ItemMsgSpaceReady);

    public static void NuclearMissileIsReadyForLaunch() => Alert(322, Icon.Nuclear, Tint.Green, Jingle.ItemMsgNuclearReady);

    public static void SpaceStrikeIsDetected() => Alert(323, Icon.Space, Tint.Red, Jingle.ItemMsgSpaceDetected);

    public static void NuclearLaunchIsDetected() => Alert(324, Icon.Nuclear, Tint.Red, Jingle.ItemMsgNuclearDetected);

    /// <summary>
    /// Uses Line, not Alert, because the feedback is a vibration without a sound.
    /// </summary>
    public static void SpaceStrikeIsRejected() => Line(297, Icon.Space, Tint.Red, FeedbackNotificatorHelper.VibroWarning);

    public static void NuclearLaunchIsRejected() => Line(298, Icon.Nuclear, Tint.Red, FeedbackNotificatorHelper.VibroWarning);

    public static void DeployBegin() => Signal(Warning(Jingle.ItemMsgDeployBegin));

    public static void PlaceBuilding() => Signal(FeedbackNotificatorHelper.Sound(Jingle.ItemMsgPlaceBuilding));

    public static void BoostAdded()
    {
        // The popup doesn't check by itself whether events are allowed; without this condition it
        // would open for watchers and during catching up.
        if (Signal(FeedbackNotificatorHelper.VibroWarning))
            Hud.GUI2D.PopupDialog.Show(BoostAddedHeader, BoostAddedText, false);
    }

    public static void BoostApply() => Signal(FeedbackNotificatorHelper.VibroAndSound(VyrVibroEventType.NotifySuccess, Jingle.ItemMsgBoostActivated));

    /// <summary>
    /// Unlike BoostApply this writes a line, so its vibration and sound depend on the feed taking
    /// it.
    /// </summary>
    public static void BoostReject() =>
        Line(291, Icon.Attention, Tint.Yellow, FeedbackNotificatorHelper.VibroAndSound(VyrVibroEventType.NotifyError, AudioFile.BattleGUI.ItemActionDenied));

    public static void TroopActivated() => Signal(Warning(Jingle.ItemMsgTroopActivated));

    public static void TroopArrived() => Signal(Warning(Jingle.ItemMsgTroopArrived));

    public static void ThereIsAllyUnit() => Line(329, Icon.Menu, Tint.Yellow, null);

    public static void ThereIsAllyBuilding() => Line(328, Icon.Menu, Tint.Yellow, null);

    public static void ShowInfoMessage(int stringId, Icon icon, Tint color, GUIInfoFeedOptions options)
    {
        // Goes to the feed directly because Line has no way to pass the options on.
        if (IsAllowed)
            Feed.AddMessage(stringId, icon, color, FeedbackNotificatorHelper.VibroWarning, options);
    }

    /// <summary>Shown to everybody, whatever the mission has switched off.</summary>
    public static void CreateFinalAnimation(bool isWin)
    {
        BattleScreen screen = Hud.Screen;
        // Someone who only watches keeps the interface on the screen.
        if (!Hud.IsWatching)
            Hud.GUI2D.FadeOut();
        // The battle type is tested first: in MATCHING_CHAOS the end animation is the same for
        // both outcomes, while sound and vibration below still follow isWin.
        LoomTools.AddChild(screen.Root, Hud.Battle.BattleType == BattleTypes.MATCHING_CHAOS ? screen.FinalAnimationEndPrefab
            : isWin ? screen.FinalAnimationWinPrefab : screen.FinalAnimationDefeatPrefab);
        Hud.Play(isWin ? AudioFile.BattleGUI.ItemIntVictory : AudioFile.BattleGUI.ItemIntDefeat);
        VyrVibro.Event(isWin ? VyrVibroEventType.NotifySuccess : VyrVibroEventType.NotifyError);
    }

    /// <summary>
    /// Every bit of the level must be set in the mission's switches. With switches of 255,
    /// Important leaves 255 &amp; ~255 = 0 and passes, while All leaves 32767 &amp; ~255 = 32512
    /// and is refused.
    /// </summary>
    private static bool TryUIEventAllowed(ClientUIEventSwitchers level) =>
        Hud.ShowsEvents && !Hud.IsWatching && ((int)level & ~(int)Hud.Screen.UISwitcher.UIEvents) == 0;

    private static FeedbackNotificator Warning(Jingle sound) => FeedbackNotificatorHelper.VibroAndSound(VyrVibroEventType.NotifyWarning, sound);

    private static bool Alert(int text, Icon icon, Tint color, Jingle sound, params object[] arguments) => Line(text, icon, color, Warning(sound), arguments);

    /// <summary>The feedback comes only if the feed takes the line. False when events are silent.</summary>
    private static bool Line(int text, Icon icon, Tint color, FeedbackNotificator? feedback, params object[] arguments)
    {
        if (!IsAllowed)
            return false;
        Feed.AddMessageFmt(text, icon, color, feedback, arguments);
        return true;
    }

    /// <summary>
    /// Notifies at once instead of through the feed, so repeated calls are not held back by a line
    /// already shown.
    /// </summary>
    private static bool Signal(FeedbackNotificator feedback)
    {
        if (!IsAllowed)
            return false;
        feedback.Notify();
        return true;
    }

    /// <summary>Blinks and sounds also when the feed is full of this line. Whoever has lost or given up needs nothing any more.</summary>
    private static void Shortage(
        ClientUIEventSwitchers level, int text, Icon icon, Tint color, GUIBattleIndicator indicator, Jingle? sound, params object[] arguments)
    {
        // Line checks again for Important, but its bits are contained in both levels used here, so
        // it passes whenever this check has passed and its result can be ignored.
        if (!TryUIEventAllowed(level) || !Hud.OwnSide.BattleSide.Active)
            return;
        // Null feedback keeps the sound out of the feed's hands; otherwise a line that isn't taken
        // would silence it, or a taken one would play it twice.
        Line(text, icon, color, null, arguments);
        indicator.Blink();
        if (sound != null)
            AudioHelper.PlaySound(sound.Value);
    }

    private static void BuildingEvent(ClientBuilding building, int text, Icon icon, Tint color, Jingle sound, bool vibrates)
    {
        // Callers may report the buildings of any side; those of others end here without a trace.
        // The name is looked up from the prototype's text number.
        if (BattleEntityUtils.IsOwnSide(building.Side))
            Line(text, icon, color, vibrates ? Warning(sound) : FeedbackNotificatorHelper.Sound(sound), Texts.Get(building.Prototype.Name));
    }
}
