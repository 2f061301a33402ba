namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public enum GAIMarkUnitType { SelectUnit, QuestUnit, FingerTap, FingerLongTap, FingerDoubleTap }

/// <summary>Makes the arrow over a unit and the ring below it. The tutorial keeps one and runs it when it wants.</summary>
public sealed class UnitMarkCreator(GAIMarkUnitType type, GAIMarkColorType color)
{
    public void Execute(ClientUnit unit, out Transform? mark0, out Transform? mark1)
    {
        mark0 = mark1 = null;
        if (type is not (GAIMarkUnitType.SelectUnit or GAIMarkUnitType.QuestUnit))
        {
            SCDebug.Error($"An invalid value of UnitMark type (id={unit.Id}, type={type})");
            return;
        }
        var prefabs = ClientBattleContext.Screen.ActionPrefabCollection;
        var (arrow, ring) = type == GAIMarkUnitType.SelectUnit
            ? (prefabs.UnitMarkArrow, prefabs.UnitMarkSelect)
            : (prefabs.UnitMarkQuestArrow, prefabs.UnitMarkQuest);
        mark0 = Make(arrow, true, 1);
        mark1 = Make(ring, false, unit.PrefabSettings.SelectionScale);

        Transform? Make(SceneObject prefab, bool isBillboard, float scale) =>
            MarkHelpers.CreateMarkUnitRecolored(prefab, unit.Id, unit.Transform.Position, type, unit, isBillboard, color, new Vector3(scale),
                typeof(LCUnitMarkSet));
    }
}

public sealed class LCUnitMarkSet : UnitCommand, IInitiate<Unit, int, int>
{
    private UnitMarkCreator m_markCreator = null!;

    public override void Create() => IsExecutionSingleAndLast = true;

    public void Initiate(Unit unit, int type, int color) =>
        (UnitId, m_markCreator) = (unit.Id, new UnitMarkCreator((GAIMarkUnitType)type, (GAIMarkColorType)color));

    public override void Destroy() => m_markCreator = null!;

    protected override void Apply(ClientUnit unit)
    {
        if (ClientBattleContext.TutorialController.IsQuestRecording)
        {
            ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandMarkUnit(UnitId, m_markCreator));
            return;
        }
        MarkHelpers.RemoveEntityMark(UnitId);
        m_markCreator.Execute(unit, out var arrow, out var ring);
        ClientBattleContext.EntityMarks.Add(UnitId, arrow, ring);
    }
}

public sealed class LCUnitMarkRemove : LastCommand, IInitiate<Unit>
{
    private int m_unitId;

    public void Initiate(Unit unit) => m_unitId = unit.Id;

    protected override void Apply() => MarkHelpers.RemoveEntityMark(m_unitId);
}

/// <summary>Hides kinds of units from the player's list of what can be trained, or shows them again.</summary>
public sealed class LCUnitHideFromList : InstantCommand, IInitiate<BattleSide, List<UnitType>, bool>
{
    private int m_sideId;
    private HashSet<UnitType> m_prototypes = null!;
    private bool m_hide;

    public void Initiate(BattleSide side, List<UnitType> types, bool hide) => (m_sideId, m_prototypes, m_hide) = (side.Id, [.. types], hide);

    public override void Destroy() => m_prototypes = null!;

    protected override void Apply()
    {
        if (!IsOwnSide(m_sideId))
            return;
        var list = Screen.GUIBattleDispatcher.GUI2D.BuildingsSpawn;
        list.FilterPrototypes = m_prototypes;
        list.Hide = m_hide;
    }
}

public sealed class LCUnitForcedMoveDisable : LastCommand
{
    protected override void Apply() => ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandUnitForcedMoveDisable());
}
