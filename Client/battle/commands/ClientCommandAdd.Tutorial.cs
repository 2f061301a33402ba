/*
 * Passes the steps of the battle's tutorial on to the view: its beginning and end, hints, marked
 * or darkened things, checks and the conditions that finish a step. The hooks decide nothing and
 * keep no state. Each takes a command from the pool, packs the arguments into the shape that the
 * command's Initiate declares, and sends it into the running tick. Whether a check or condition
 * holds is left to the command, so a change of its arguments has to be made both here and in its
 * class.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice;

public sealed partial class ClientCommandAdd
{
    /// <summary>
    /// The double parentheses make one tuple of the four values, so the command implements
    /// IInitiate with a single tuple type. Without them the call would look for an Initiate with
    /// four parameters and not compile.
    /// </summary>
    public override void addCommandTutorialBegin(int tutorialId, int duration, int gotomark, int gotoTimeoutMark) =>
        CreateCommand<LCTutorialBegin>().Send((tutorialId, duration, gotomark, gotoTimeoutMark));

    public override void addCommandTutorialItem(int layout) => CreateCommand<LCTutorialItem>().Send(layout);

    public override void addCommandTutorialEnd() => CreateCommand<LCTutorialEnd>().Send();

    public override void addCommandTutorialFinished(int tutorialId) => CreateCommand<LCTutorialFinished>().Send(tutorialId);

    public override void addCommandTutorialHint(int stringId) => CreateCommand<LCTutorialHint>().Send(stringId);

    /// <summary>
    /// The type isn't passed on: a widget is marked by its name alone, whatever the type.
    /// </summary>
    public override void addCommandMarkWidget(string widgetName, sbyte type) => CreateCommand<LCTutorialMarkWidget>().Send(widgetName);

    public override void addCommandDarkenWidget(string widgetName) => CreateCommand<LCTutorialDarkenWidget>().Send(widgetName);

    /// <summary>
    /// Takes the unit itself, not its id, so it is up to the command's Initiate what is kept of it.
    /// </summary>
    public override void addCommandDarkenUnit(Unit unit) => CreateCommand<LCTutorialDarkenUnit>().Send(unit);

    public override void addCommandDarkenBuilding(Building building) => CreateCommand<LCTutorialDarkenBuilding>().Send(building);

    /// <summary>
    /// The four shorts become one rectangle in the order x, y, width, height. The other hooks with
    /// an area pack it the same way.
    /// </summary>
    public override void addCommandDarkenMapArea(short x, short y, short w, short h) => CreateCommand<LCTutorialDarkenMapArea>().Send(new Recti(x, y, w, h));

    public override void addCommandLongTapEnable() => CreateCommand<LCTutorialLongTapEnable>().Send();

    /// <summary>
    /// The list is handed over as it is, without a copy made here. The command runs later, so what
    /// it needs from the list has to be taken in its Initiate.
    /// </summary>
    public override void addCommandTutorialCheckBuildingSelection(List<Building> buildings) =>
        CreateCommand<LCTutorialCheckBuildingSelection>().Send(buildings);

    public override void addCommandTutorialCheckBuildingSetToPosition(short x, short y, short w, short h) =>
        CreateCommand<LCTutorialCheckBuildingSetToPosition>().Send(new Recti(x, y, w, h));

    public override void addCommandTutorialCheckCameraOutsideRect(short x, short y, short w, short h) =>
        CreateCommand<LCTutorialCheckCameraOutsideRect>().Send(new Recti(x, y, w, h));

    /// <summary>
    /// Rectangle and filling travel together in one tuple, so they are a single argument for Send.
    /// </summary>
    public override void addCommandTutorialCheckMinedArea(short x, short y, short w, short h, sbyte filling) =>
        CreateCommand<LCTutorialCheckMinedArea>().Send((new Recti(x, y, w, h), filling));

    public override void addCommandTutorialCheckObjectivesWindow(bool active) => CreateCommand<LCTutorialCheckObjectivesWindow>().Send(active);

    public override void addCommandTutorialCheckSelectedMine(int typeId) => CreateCommand<LCTutorialCheckSelectedMine>().Send(typeId);

    public override void addCommandTutorialCheckUnitsSelection(List<Unit> units) => CreateCommand<LCTutorialCheckUnitsSelection>().Send(units);

    public override void addCommandTutorialFinishConditionTrue() => CreateCommand<LCTutorialFinishConditionTrue>().Send();

    public override void addCommandTutorialFinishConditionMining() => CreateCommand<LCTutorialFinishConditionMining>().Send();

    public override void addCommandTutorialFinishConditionDemining() => CreateCommand<LCTutorialFinishConditionDemining>().Send();

    public override void addCommandTutorialFinishConditionSuperWeaponUnavailable() => CreateCommand<LCTutorialFinishConditionSuperWeaponUnavailable>().Send();

    /// <summary>
    /// The units are left out, so the command can't tell which bombers the script had in mind.
    /// </summary>
    public override void addCommandTutorialFinishConditionUnitBombersTargeting(List<Unit> units) =>
        CreateCommand<LCTutorialFinishConditionUnitBombersTargeting>().Send();

    /// <summary>
    /// Type ids are passed on as plain numbers, here and in the hooks for buildings; none is
    /// checked before the command gets it.
    /// </summary>
    public override void addCommandTutorialFinishConditionBoostApply(int typeId) => CreateCommand<LCTutorialFinishConditionBoostApply>().Send(typeId);

    public override void addCommandTutorialFinishConditionBuildingBuild(int typeId) => CreateCommand<LCTutorialFinishConditionBuildingBuild>().Send(typeId);

    public override void addCommandTutorialFinishConditionSendAIComm(int type) => CreateCommand<LCTutorialFinishConditionSendAIComm>().Send(type);

    public override void addCommandTutorialFinishConditionClickIndicator(int type) => CreateCommand<LCTutorialFinishConditionClickIndicator>().Send(type);

    public override void addCommandTutorialFinishConditionUnitsSpec(int state) => CreateCommand<LCTutorialFinishConditionUnitsSpec>().Send(state);

    public override void addCommandTutorialFinishConditionObjectivesWindow(bool active) =>
        CreateCommand<LCTutorialFinishConditionObjectivesWindow>().Send(active);

    public override void addCommandTutorialFinishConditionBuildingRepair(Building building) =>
        CreateCommand<LCTutorialFinishConditionBuildingRepair>().Send(building);

    /// <summary>
    /// Building and health are two separate arguments, so this command needs the IInitiate with two
    /// types, not one with a tuple.
    /// </summary>
    public override void addCommandTutorialFinishConditionBuildingHealth(Building building, sbyte health) =>
        CreateCommand<LCTutorialFinishConditionBuildingHealth>().Send(building, health);

    public override void addCommandTutorialFinishConditionBuildingLevel(Building building, sbyte level) =>
        CreateCommand<LCTutorialFinishConditionBuildingLevel>().Send(building, level);

    /// <summary>
    /// Here the pair is one tuple. Both values are ints, so a swap of type and count would compile
    /// unnoticed.
    /// </summary>
    public override void addCommandTutorialFinishConditionBuyUnitCount(int unitTypeId, int count) =>
        CreateCommand<LCTutorialFinishConditionBuyUnitCount>().Send((unitTypeId, count));

    /// <summary>
    /// The group index comes first and the units second; the hook for removing a group needs the
    /// index alone.
    /// </summary>
    public override void addCommandTutorialFinishConditionUnitGroupSet(int groupIndex, List<Unit> units) =>
        CreateCommand<LCTutorialFinishConditionUnitGroupSet>().Send(groupIndex, units);

    public override void addCommandTutorialFinishConditionUnitGroupSetRemove(int groupIndex) =>
        CreateCommand<LCTutorialFinishConditionUnitGroupSetRemove>().Send(groupIndex);

    /// <summary>
    /// The buildings come before the type id, the order that the command's Initiate has to declare.
    /// </summary>
    public override void addCommandTutorialFinishConditionUnitOrdered(List<Building> buildings, int typeId) =>
        CreateCommand<LCTutorialFinishConditionUnitOrdered>().Send(buildings, typeId);

    /// <summary>
    /// Only the target area is sent. The units are dropped, so the command knows where something
    /// should arrive, but not what.
    /// </summary>
    public override void addCommandTutorialFinishConditionUnitsMoved(List<Unit> units, short x, short y, short w, short h) =>
        CreateCommand<LCTutorialFinishConditionUnitsMoved>().Send(new Recti(x, y, w, h));

    public override void addCommandTutorialFinishConditionUnitsSelected(List<Unit> units) =>
        CreateCommand<LCTutorialFinishConditionUnitsSelected>().Send(units);
}
