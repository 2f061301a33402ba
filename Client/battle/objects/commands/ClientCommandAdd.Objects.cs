/*
 * Turns the battle logic's calls about mines, flags, bonus boxes and check points into client
 * commands. Each override creates the command of its event and sends it the arguments, without
 * changing anything on the screen itself. For flags, boxes and check points the arguments match
 * the command's Initiate, which copies what it needs; Apply or Execute does the visible work
 * later. A change to an Initiate signature therefore has to be followed here.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class ClientCommandAdd
{
    public override void addCommandMineCreate(Mine mine, bool laid) => CreateCommand<LCMineCreate>().Send(mine, laid);

    public override void addCommandMineLaying(Mine mine) => CreateCommand<LCMineLaying>().Send(mine);

    public override void addCommandMineVisible(Mine mine, bool visible) => CreateCommand<LCMineFogVisibleChanged>().Send(mine, visible);

    public override void addCommandMineExplode(Mine mine) => CreateCommand<LCMineExplode>().Send(mine);

    public override void addCommandMineRemove(Mine mine, bool isSweep) => CreateCommand<LCMineRemove>().Send(mine, isSweep);

    public override void addCommandFlagCreate(Flag flag) => CreateCommand<LCFlagCreate>().Send(flag);

    /// <summary>
    /// Runs over several Execute calls, so a capture sent after it can take effect while it is
    /// still going; InProgress tells it to stop.
    /// </summary>
    public override void addCommandFlagCaptureProgress(Flag flag, BattleSide side, float progress) =>
        CreateCommand<LCFlagCaptureProgress>().Send(flag, side, progress);

    public override void addCommandFlagCaptured(Flag flag, BattleSide side) => CreateCommand<LCFlagCaptured>().Send(flag, side);

    /// <summary>
    /// Switches the assist display of the ring. The capture display is brought up by the progress
    /// command instead.
    /// </summary>
    public override void addCommandFlagCaptureAreaVisible(Flag flag, bool visible) => CreateCommand<LCFlagCaptureAreaVisibleChanged>().Send(flag, visible);

    public override void addCommandBonusChestCreate(BonusChest bonus) => CreateCommand<LCBonusBoxCreate>().Send(bonus);

    public override void addCommandBonusChestCaptureAreaVisible(BonusChest bonus, bool visible) =>
        CreateCommand<LCBonusBoxCaptureAreaVisibleChanged>().Send(bonus, visible);

    /// <summary>
    /// What is called active here arrives at the box as SetTakeable.
    /// </summary>
    public override void addCommandBonusChestActive(BonusChest bonus, bool active) => CreateCommand<LCBonusBoxTakeable>().Send(bonus, active);

    public override void addCommandBonusChestCaptureProgress(BonusChest bonus, BattleSide side, float progress) =>
        CreateCommand<LCBonusBoxCaptureProgress>().Send(bonus, side, progress);

    /// <summary>
    /// With isAuto the command plays the take animation itself, as no tap has done so.
    /// </summary>
    public override void addCommandBonusChestTake(BonusChest bonus, bool isAuto) => CreateCommand<LCBonusBoxTake>().Send(bonus, isAuto);

    public override void addCommandBonusChestRemove(BonusChest bonus) => CreateCommand<LCBonusBoxRemove>().Send(bonus);

    /// <summary>
    /// The side travels as an id: the command compares it with the own side and looks up name and
    /// colour when applied.
    /// </summary>
    public override void addCommandBonusChestNotice(BonusChest bonus, int sideId) => CreateCommand<LCBonusBoxNotice>().Send(bonus, sideId);

    public override void addCommandCheckPointCreate(CheckPoint checkPoint) => CreateCommand<LCCheckPointCreate>().Send(checkPoint);

    public override void addCommandCheckPointCaptureAreaVisible(CheckPoint checkPoint, bool visible) =>
        CreateCommand<LCCheckPointCaptureAreaVisibleChanged>().Send(checkPoint, visible);

    /// <summary>
    /// Progress is used as it stands here, while the area command works its own out from the
    /// point's ticks and time.
    /// </summary>
    public override void addCommandCheckPointCaptureProgress(CheckPoint checkPoint, BattleSide side, float progress) =>
        CreateCommand<LCCheckPointCaptureProgress>().Send(checkPoint, side, progress);

    public override void addCommandCheckPointTake(CheckPoint checkPoint, BattleSide side) => CreateCommand<LCCheckPointTake>().Send(checkPoint, side);
}
