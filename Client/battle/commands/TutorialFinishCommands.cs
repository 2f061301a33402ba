/*
 * Gives the tutorial controller the conditions on which a quest finishes. Each command builds one
 * condition object in Apply and passes it to RecordFinishCondition; those with arguments store
 * them in Data first, with entities reduced to ids. They rely on the base classes for access to
 * the controller and for dropping Data in Destroy. Recording goes by the order of the commands, so
 * a condition has to come at its proper place in the script.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>
/// Like the other conditions without arguments, it derives from TutorialCommand directly and has no
/// Data to keep or release.
/// </summary>
public sealed class LCTutorialFinishConditionTrue : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionTrue());
}

public sealed class LCTutorialFinishConditionMining : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionMining());
}

public sealed class LCTutorialFinishConditionDemining : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionDemining());
}

public sealed class LCTutorialFinishConditionSuperWeaponUnavailable : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionSuperWeaponUnavailable());
}

public sealed class LCTutorialFinishConditionUnitBombersTargeting : TutorialCommand
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitBombersTargeting());
}

/// <summary>
/// The number goes to the condition as it came; this command neither checks nor converts it.
/// </summary>
public sealed class LCTutorialFinishConditionBoostApply : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBoostApply(Data));
}

public sealed class LCTutorialFinishConditionBuildingBuild : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBuildingBuild(Data));
}

public sealed class LCTutorialFinishConditionSendAIComm : TutorialValueCommand<int>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionSendAIComm(Data));
}

public sealed class LCTutorialFinishConditionClickIndicator : TutorialValueCommand<int>
{
    /// <summary>
    /// The script gives a plain int. The cast does not check it, so a number outside the enum would
    /// reach the condition unchanged.
    /// </summary>
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionClickIndicator((TopHeaderIndicatorType)Data));
}

public sealed class LCTutorialFinishConditionUnitsSpec : TutorialValueCommand<int>
{
    /// <summary>
    /// Another unchecked cast from the script's int to the enum.
    /// </summary>
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitsSpec((ClientGAITFCUnitStateSpecType)Data));
}

public sealed class LCTutorialFinishConditionHintWindow : TutorialValueCommand<bool>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionHintWindow(Data));
}

public sealed class LCTutorialFinishConditionObjectivesWindow : TutorialValueCommand<bool>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionObjectivesWindow(Data));
}

public sealed class LCTutorialFinishConditionBuildingRepair : TutorialCommand<int>, IInitiate<Building>
{
    /// <summary>
    /// Without a building the id becomes -1, so the command still records a condition and does not
    /// throw: building 12 gives 12, null gives -1.
    /// </summary>
    public void Initiate(Building building) => Data = building?.Id ?? -1;

    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBuildingRepair(Data));
}

public sealed class LCTutorialFinishConditionBuildingHealth : TutorialCommand<(int Id, sbyte Percent)>, IInitiate<Building, sbyte>
{
    /// <summary>
    /// Only the building may be missing: null with 50 percent gives (-1, 50).
    /// </summary>
    public void Initiate(Building building, sbyte percent) => Data = (building?.Id ?? -1, percent);

    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBuildingHealth(Data.Id, Data.Percent));
}

public sealed class LCTutorialFinishConditionBuildingLevel : TutorialCommand<(int Id, sbyte Level)>, IInitiate<Building, sbyte>
{
    /// <summary>
    /// Same rule as for health: a missing building becomes -1 and the level is kept.
    /// </summary>
    public void Initiate(Building building, sbyte level) => Data = (building?.Id ?? -1, level);

    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBuildingLevel(Data.Id, Data.Level));
}

public sealed class LCTutorialFinishConditionBuyUnitCount : TutorialValueCommand<(int TypeId, int Count)>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionBuyUnitCount(Data.TypeId, Data.Count));
}

public sealed class LCTutorialFinishConditionUnitGroupSet : TutorialCommand<(int Group, HashSet<int> Units)>, IInitiate<int, List<Unit>>
{
    /// <summary>
    /// Takes the ids out at once into a set, so a unit listed twice counts once and later changes
    /// to the list have no effect. A null list throws here.
    /// </summary>
    public void Initiate(int groupIndex, List<Unit> units) => Data = (groupIndex, [.. Ids(units)]);

    /// <summary>
    /// The index is resolved only now, from the player's own selection groups, since those belong
    /// to the HUD and not to the model. The condition gets the group object and the ids it is to be
    /// compared with.
    /// </summary>
    protected override void Apply() =>
        Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitGroupSet(Hud.Selection.GetGroup(Data.Group), Data.Units));
}

public sealed class LCTutorialFinishConditionUnitGroupSetRemove : TutorialValueCommand<int>
{
    /// <summary>
    /// Here too the group is fetched when the command runs; the condition receives that object and
    /// no unit ids.
    /// </summary>
    protected override void Apply() =>
        Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitGroupSetRemove(Hud.Selection.GetGroup(Data)));
}

public sealed class LCTutorialFinishConditionUnitOrdered : TutorialCommand<(int[] Buildings, int TypeId)>, IInitiate<List<Building>, int>
{
    /// <summary>
    /// The ids are copied into an array, which keeps order and repeats. An empty list gives an
    /// empty array and not null, and a null list throws.
    /// </summary>
    public void Initiate(List<Building> buildings, int typeId) => Data = ([.. Ids(buildings)], typeId);

    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitOrdered(Data.Buildings, Data.TypeId));
}

public sealed class LCTutorialFinishConditionUnitsMoved : TutorialValueCommand<Recti>
{
    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitsMoved(Data));
}

public sealed class LCTutorialFinishConditionUnitsSelected : TutorialCommand<List<int>>, IInitiate<List<Unit>>
{
    /// <summary>
    /// A new list of ids in the order given, repeats included. The condition receives this very
    /// list, which stays intact after Destroy because only the reference in Data is dropped.
    /// </summary>
    public void Initiate(List<Unit> units) => Data = [.. Ids(units)];

    protected override void Apply() => Tutorial.RecordFinishCondition(new GUIBattleTutorialQuestFinishConditionUnitsSelected(Data));
}
