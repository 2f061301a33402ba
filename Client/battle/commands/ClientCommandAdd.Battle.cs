/*
 * Passes events about sides, boosts, objectives, timers, progress bars, camera and chat on to the
 * view. A hook takes a command from the pool with CreateCommand, and Send fills it and adds it to
 * the commands of the running tick, so the order of the hook calls is the order in the view. Most
 * hooks forward unconditionally; those at the end first ask whether the player is catching up, has
 * passed the resumption tick, watches a replay or has had the battle ended by force. Apart from
 * the replay fog flag, the hooks here keep no state of their own.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

// The sides, the course of the battle, and what its script tells the player.
public sealed partial class ClientCommandAdd
{
    /// <summary>
    /// Set by the first fog change of a battle whose FogReplay isn't 0, so that the later ones send
    /// nothing.
    /// </summary>
    private bool isReplayFogDisabled;

    /// <summary>Nobody waits for a dialog that was answered before the player came back, or that a replay doesn't show.</summary>
    private static bool IsPauseWanted => Tick + 1 >= ClientBattleContext.ResumptionTick && !ClientBattleContext.IsBattleReproduction;

    public override void addCommandSideGold(BattleSide side, int gold) => CreateCommand<LCSideGold>().Send(side, gold);
    public override void addCommandSideIncome(BattleSide side, int income) => CreateCommand<LCSideIncome>().Send(side, income);
    public override void addCommandSideIncomeUpkeeped(BattleSide side, int income) => CreateCommand<LCSideIncomeUpkeeped>().Send(side, income);
    public override void addCommandSideEnergySupply(BattleSide side, int energy) => CreateCommand<LCSideEnergySupply>().Send(side, energy);
    public override void addCommandSideEnergyDemand(BattleSide side, int energy) => CreateCommand<LCSideEnergyDemand>().Send(side, energy);
    public override void addCommandSideUnits(BattleSide side, int cp, int units_total) => CreateCommand<LCSideControlPoints>().Send(side, cp, units_total);
    public override void addCommandSideButtonBuildBlink(BattleSide side, bool enabled) => CreateCommand<LCSideButtonBuildBlink>().Send(side, enabled);
    /// <summary>
    /// The three counts are all ints, so the compiler won't notice a swap: their order must match
    /// that of the command's Initiate.
    /// </summary>
    public override void addCommandSideBarracks(BattleSide side, int barracks, int factories, int constryards) =>
        CreateCommand<LCSideBuildingLimitations>().Send(side, barracks, factories, constryards);

    public override void addCommandSideBoostActivation(BattleSide side, BoostType boostType, int amount) =>
        CreateCommand<LCSideBoostActivation>().Send(side, boostType, amount);
    public override void addCommandSideBoostAdd(BattleSide side, BoostType boostType, int count) =>
        CreateCommand<LCSideBoostAdd>().Send(side, boostType, count);
    /// <summary>
    /// The boost type isn't passed on; the command learns only which side was refused.
    /// </summary>
    public override void addCommandSideBoostReject(BattleSide side, BoostType boostType) => CreateCommand<LCSideBoostReject>().Send(side);
    public override void addCommandSideBoostBonus(BattleSide side, int percent) => CreateCommand<LCSideBoostBonus>().Send(side, percent);
    /// <summary>
    /// The step number is dropped, so the command tells the view that a step came, but not which.
    /// </summary>
    public override void addCommandBoostStep(sbyte step) => CreateCommand<LCSendBoostStep>().Send();
    public override void addCommandSideBoostApply(BattleSide side, BoostType boostType, int startTick, int finishTick, bool counted) =>
        CreateCommand<LCSideBoostApply>().Send(side, boostType, startTick, finishTick, counted);

    public override void addCommandBattleFinished(BattleAlliance winner) => CreateCommand<LCCommonBattleFinished>().Send(winner);
    /// <summary>
    /// The battle results stay behind; the command gets the side alone.
    /// </summary>
    public override void addCommandSideLoss(BattleSide side, PvPBattleResults points) => CreateCommand<LCSideLoss>().Send(side);
    public override void addCommandWinPvP(int minutes) => CreateCommand<LCCommonWinPvP>().Send(minutes);
    public override void addCommandIdle(int sideId, int type) => CreateCommand<LCSideIdle>().Send(sideId, type);
    public override void addCommandSideDeployModeChanged(BattleSide side, bool enabled, int tick) =>
        CreateCommand<LCSideDeployMode>().Send(side, enabled, tick);
    public override void addCommandBattleEndsSoon(int minutesLeft, int activityOwn, int activityEnemy) =>
        CreateCommand<LCCommonBattleEndsSoon>().Send(minutesLeft, activityOwn, activityEnemy);

    public override void addCommandObjective(int id, int type, int stringId, int state, bool sound) =>
        CreateCommand<LCObjectiveChange>().Send(id, type, stringId, state, sound);
    /// <summary>
    /// The timer object isn't passed on, only its tick, text and color.
    /// </summary>
    public override void addCommandTimerCreate(BattleTimer timer, int tick, int stringId, sbyte color) =>
        CreateCommand<LCCommonTimerAdd>().Send(tick, stringId, color);
    /// <summary>
    /// The command carries no timer, so nothing in it tells which one is meant.
    /// </summary>
    public override void addCommandTimerRemove(BattleTimer timer) => CreateCommand<LCCommonTimerRemove>().Send();
    public override void addCommandUISwitcher(BattleUISwitcher uiSwitcher) => CreateCommand<LCCommonUISwitcher>().Send(uiSwitcher);
    public override void addCommandAddTestString(int stringId, string text) => CreateCommand<LCAddTestString>().Send(stringId, text);
    public override void addCommandSendAnalyticStep(int stepId) => CreateCommand<LCSendAnalyticStep>().Send(stepId);

    public override void addCommandProgressBarUpdate(BattleSide side, int position) => CreateCommand<LCProgressBarSideUpdate>().Send(side, position);
    public override void addCommandProgressBarRemove(BattleSide side) => CreateCommand<LCProgressBarSideRemove>().Send(side);
    /// <summary>
    /// One bar is shared by two sides, so the hooks that update and remove it name no side, unlike
    /// those of the bar that belongs to a side.
    /// </summary>
    public override void addCommandProgressBarFlagsCreate(int amount, BattleSide side1, BattleSide side2) =>
        CreateCommand<LCProgressBarFlagsCreate>().Send(amount, side1, side2);
    public override void addCommandProgressBarFlagsRemove() => CreateCommand<LCProgressBarFlagsRemove>().Send();
    public override void addCommandProgressBarCreate(BattleSide side, int amount, int header, int hint, bool showValue, bool valueHint) =>
        CreateCommand<LCProgressBarSideCreate>().Send(side, amount, header, hint, showValue, valueHint);
    public override void addCommandProgressBarFlagsUpdate(int position1, int position2, int velocity1, int velocity2) =>
        CreateCommand<LCProgressBarFlagsUpdate>().Send(position1, position2, velocity1, velocity2);

    /// <summary>
    /// The commands for saving, restoring, setting and disabling the camera derive from
    /// CameraCommand, which drops them on clients whose own side is another.
    /// </summary>
    public override void addCommandSideCameraSave(BattleSide side) => CreateCommand<LCSideCameraSave>().Send(side);
    public override void addCommandSideCameraRestore(BattleSide side, int duration) => CreateCommand<LCSideCameraRestore>().Send(side, duration);
    public override void addCommandSideCameraTranslateDisable(BattleSide side) => CreateCommand<LCSideCameraTranslateDisable>().Send(side);
    public override void addCommandGroundMarkRemove(int id) => CreateCommand<LCCommonGroundMarkRemove>().Send(id);
    public override void addCommandSelectionClear() => CreateCommand<LCSelectionClear>().Send();
    public override void addCommandGUILayoutReset() => CreateCommand<LCGUILayoutReset>().Send();
    /// <summary>
    /// The bullet is read while the command is being filled: LCSideExplosion copies its side id,
    /// target point, visual and shoot index and keeps no reference to it.
    /// </summary>
    public override void addCommandSideExplosion(Bullet bullet, int targetType) => CreateCommand<LCSideExplosion>().Send(bullet, targetType);
    /// <summary>
    /// The two coordinates are a map cell, not a world position; LCSideCameraSet turns them into
    /// the center of that cell.
    /// </summary>
    public override void addCommandSideCameraSet(BattleSide side, int x, int y, int rotationY, float distance, int duration, bool isShortestRotation) =>
        CreateCommand<LCSideCameraSet>().Send(side, new Point2i(x, y), rotationY, distance, duration, isShortestRotation);
    /// <summary>
    /// All eight arguments are ints in a fixed order. LCCommonGroundMarkAdd casts type and color to
    /// their enums, and the id is what addCommandGroundMarkRemove later names.
    /// </summary>
    public override void addCommandGroundMarkSet(int id, int type, int x, int y, int w, int h, int angle, int color) =>
        CreateCommand<LCCommonGroundMarkAdd>().Send(id, type, x, y, w, h, angle, color);

    public override void addCommandChatMessageCloseSend() => CreateCommand<LCChatMessageCloseSend>().Send();
    public override void addCommandChatVoiceSend(BattleSide side, bool memberIdChanged) => CreateCommand<LCChatVoiceSend>().Send(side, memberIdChanged);
    public override void addCommandChatVoiceReportResult(BattleSide side, string strInfo) => CreateCommand<LCChatVoiceReportResultSend>().Send(side, strInfo);
    /// <summary>
    /// Takes the side's id instead of the side; the command looks it up when it runs.
    /// </summary>
    public override void addCommandAllySurrender(int side, int resource) => CreateCommand<LCAllySurrender>().Send(side, resource);
    public override void addCommandAllianceToOB(BattleAlliance al) => CreateCommand<LCAllianceToOB>().Send(al);
    /// <summary>
    /// The cast doesn't check the number: a style without a member in ChatStyle goes through as it
    /// is, and then matches none of the styles that LCChatMessageSend treats apart.
    /// </summary>
    public override void addCommandChatMessageSend(
        int sideId, int stringId, int substringId, int markerId, short cellX, short cellY, string text, sbyte chatStyle, string senderName,
        int receiverSideId) =>
        CreateCommand<LCChatMessageSend>()
            .Send(sideId, stringId, substringId, markerId, new Point2i(cellX, cellY), text, (ChatStyle)chatStyle, senderName, receiverSideId);

    public override void addCommandSideBoostBlink(BattleSide side)
    {
        // Strictly after the resumption tick: if that is 100, tick 100 sends nothing and 101 is
        // the first that may blink. The second test also holds it back while the logic runs fast.
        if (Tick > ClientBattleContext.ResumptionTick && !IsCatchingUp)
            CreateCommand<LCSideBoostBlink>().Send();
    }

    public override void addCommandMessage(int stringId)
    {
        // Messages from the ticks that are run through fast are dropped, so they don't pile up
        // before a returning player.
        if (!IsCatchingUp)
            CreateCommand<LCCommonMessage>().Send(stringId);
    }

    public override void addCommandDialog(int type, int face, int stringId, int headerId, int color, int icon, int flags)
    {
        // Unlike a message, a dialog is queued while catching up too; only a forced end of the
        // battle stops it.
        if (!ClientBattleContext.IsBattleForciblyFinished)
            CreateCommand<LCDialogShow>().Send(type, face, stringId, headerId, color, icon, flags);
    }

    public override void addCommandBattlePause()
    {
        // With a resumption tick of 100, IsPauseWanted refuses tick 98, as 99 is below 100, and
        // accepts tick 99. The command is told whether the logic is still catching up at this
        // moment.
        if (IsPauseWanted && !ClientBattleContext.IsBattleForciblyFinished)
            CreateCommand<LCBattlePause>().Send(IsCatchingUp);
    }

    public override void addCommandBattleResume()
    {
        // Uses the same tick and replay test as the pause, so the two are let through or dropped
        // by one rule. A forced end isn't tested here, so a pause that was queued before it can
        // still be lifted.
        if (IsPauseWanted)
            CreateCommand<LCBattleResume>().Send();
    }

    public override void addCommandAllianceFogChanged(BattleAlliance alliance)
    {
        // With FogReplay at 0 each change is sent with the alliance's fog. Otherwise the first
        // change sends a single command that replaces the fog of the player's alliance, whichever
        // alliance has changed.
        if (ClientBattleContext.Battle.FogReplay == 0)
            CreateCommand<LCAllianceFogChanged>().Send(alliance);
        else if (!isReplayFogDisabled)
        {
            // Set before sending: a failure while queueing is not followed by another attempt at
            // the next fog change.
            isReplayFogDisabled = true;
            CreateCommand<LCAllianceReplayFogDisable>().Send();
        }
    }
}
