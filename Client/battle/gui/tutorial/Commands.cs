/*
 * Carries out what a tutorial step does to the screen and the controls, such as camera moves,
 * locks, hints, marks and darkening. A command gets its quest through Initiate and takes effect in
 * OnActivate, and OnDeactivate takes back what must not outlast the step. Initiate has to come
 * first, since several commands reach the controller or their lock key through Quest. Scope tells
 * GUIBattleTutorialController.RecordCommand where the command may stand. Commands that point at an
 * interface element run a routine that follows the element by name.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.tutorial;

/// <summary>
/// Flags, so that one command can allow both places. RecordCommand tests for the one that it is
/// recording into.
/// </summary>
[Flags]
public enum GUIBattleTutorialQuestItemCommandScope { Quest = 1, QuestItem = 2 }

/// <summary>Something that a step shows or locks while its quest or item is active.</summary>
public abstract class GUIBattleTutorialQuestItemCommand
{
    public GUIBattleTutorialQuest Quest { get; private set; } = null!;

    public virtual GUIBattleTutorialQuestItemCommandScope Scope =>
        GUIBattleTutorialQuestItemCommandScope.Quest | GUIBattleTutorialQuestItemCommandScope.QuestItem;

    public void Initiate(GUIBattleTutorialQuest quest) => Quest = quest;

    public abstract void OnActivate();

    /// <summary>
    /// Empty for commands that have nothing to take back, such as a camera move.
    /// </summary>
    public virtual void OnDeactivate() { }
}

/// <summary>A command that only an item may have.</summary>
public abstract class GUIBattleTutorialItemOnlyCommand : GUIBattleTutorialQuestItemCommand
{
    public override GUIBattleTutorialQuestItemCommandScope Scope => GUIBattleTutorialQuestItemCommandScope.QuestItem;

    /// <summary>
    /// The controller has one panel for all commands, so Hide also ends what another command shows
    /// on it. The first read creates the panel.
    /// </summary>
    protected GUIDarkenPanel DarkenPanel => Quest.TutorialController.DarkenPanel;
}

/// <summary>Stays in force until another one comes.</summary>
public sealed class GUIBattleTutorialQuestItemCommandBuildingSetRestrict(Recti rect) : GUIBattleTutorialQuestItemCommand
{
    public override void OnActivate() => ClientBattleContext.GestureHandlers.BuildingSet.SetRestrictionArea(rect);
}

public sealed class GUIBattleTutorialQuestItemCommandCameraSet(Vector3 position, float rotationY, float distance, int duration, bool isShortestRotation)
    : GUIBattleTutorialQuestItemCommand
{
    private const float SamePlace = 1e-6f;

    public override void OnActivate()
    {
        // The position alone decides: if the camera is already there, no scroll starts, and
        // rotationY and distance aren't applied either.
        if (!Util3d.IsVector3Equal(Hud.Screen.BattlefieldCamera.Position, position, SamePlace))
            Hud.Layouts.CameraPositioning.ScrollTo(position, rotationY, distance, duration, isShortestRotation);
    }
}

public sealed class GUIBattleTutorialQuestItemCommandCameraTranslateDisable : GUIBattleTutorialQuestItemCommand
{
    /// <summary>
    /// The command itself is the key of the lock, so OnDeactivate must run on the same instance to
    /// release it.
    /// </summary>
    public override void OnActivate() => Hud.Screen.BattlefieldCamera.TranslateDisableLocker.Lock(this);

    public override void OnDeactivate() => Hud.Screen.BattlefieldCamera.TranslateDisableLocker.Unlock(this);
}

public sealed class GUIBattleTutorialQuestItemCommandUnitForcedMoveDisable : GUIBattleTutorialQuestItemCommand
{
    /// <summary>
    /// A plain shared flag without owners, unlike the camera's locker: the last write decides,
    /// whichever command made it.
    /// </summary>
    public override void OnActivate() => AICommandVisualizerHelper.ForcedMoveDisable = true;

    public override void OnDeactivate() => AICommandVisualizerHelper.ForcedMoveDisable = false;
}

/// <summary>Afterwards long taps stay locked, also when the quest has ended.</summary>
public sealed class GUIBattleTutorialQuestItemCommandLongTapEnable : GUIBattleTutorialItemOnlyCommand
{
    /// <summary>
    /// The key is the quest and not the command, so a later command of the same quest can lift the
    /// lock that this one leaves behind.
    /// </summary>
    public override void OnActivate() => Hud.Dispatcher.LongTapLocker.Unlock(Quest);

    public override void OnDeactivate() => Hud.Dispatcher.LongTapLocker.Lock(Quest);
}

public sealed class GUIBattleTutorialQuestItemCommandHint(string text) : GUIBattleTutorialItemOnlyCommand
{
    public override void OnActivate() => Hud.GUI2D.TutorialHint.Show(text);

    public override void OnDeactivate() => Hud.GUI2D.TutorialHint.Hide();
}

public sealed class GUIBattleTutorialQuestItemCommandSendAnalyticStep(int stepId) : GUIBattleTutorialItemOnlyCommand
{
    /// <summary>
    /// Static, so that a step can be reported without a command. Step 7 with fraction 3 is sent as
    /// "2|7||||3".
    /// </summary>
    public static void SendEvent(int stepId)
    {
        // The profile is read only past this test, so outside the map editor one must be active.
        if (!BattleStartModeHelper.IsMapEditor)
            TrevikUtil.TrevikEvent("trevik_game_newer_guides", $"2|{stepId}||||{ClientContext.ActiveProfile!.Fraction.Id}", "");
    }

    public override void OnActivate() => SendEvent(stepId);
}

public sealed class GUIBattleTutorialQuestItemCommandMarkBuilding(int buildingId, BuildingMarkCreator markCreator) : GUIBattleTutorialQuestItemCommand
{
    public override void OnActivate()
    {
        // A building that is missing or dead gets no mark, and the step goes on without it.
        if (!GUIBattleTutorialHelper.LivingBuilding(buildingId).IsAlive(out var building))
            return;
        // Takes away a mark that the building already has, so that a second activation doesn't
        // leave two. Marks are kept by entity id, so this also replaces the mark of another
        // command on the same building.
        OnDeactivate();
        markCreator.Execute(building, out var first, out var second);
        ClientBattleContext.EntityMarks.Add(buildingId, first, second);
    }

    public override void OnDeactivate() => MarkHelpers.RemoveEntityMark(buildingId);
}

public sealed class GUIBattleTutorialQuestItemCommandMarkUnit(int unitId, UnitMarkCreator markCreator) : GUIBattleTutorialQuestItemCommand
{
    public override void OnActivate()
    {
        // Two different tests: the first covers a unit that can't be found, the second one that is
        // still there but has died.
        if (!ClientBattleContext.Units.GetValueOrNull(unitId).IsAlive(out var unit) || unit.IsDead)
            return;
        OnDeactivate();
        markCreator.Execute(unit, out var first, out var second);
        ClientBattleContext.EntityMarks.Add(unitId, first, second);
    }

    public override void OnDeactivate() => MarkHelpers.RemoveEntityMark(unitId);
}

public sealed class GUIBattleTutorialQuestItemCommandMarkGround(GroundMarkCreator markCreator) : GUIBattleTutorialQuestItemCommand
{
    /// <summary>
    /// Remembered from activation, because the marks belong to no entity by whose id they could be
    /// found again.
    /// </summary>
    private IEnumerable<Transform?>? m_marks;

    public override void OnActivate() => m_marks = markCreator.Execute();

    public override void OnDeactivate()
    {
        foreach (Transform? mark in m_marks ?? [])
            if (mark != null)
                MarkHelpers.DestroyMark(mark.SceneObject);
        // Forgets the marks, so that another deactivation finds nothing to destroy.
        m_marks = null;
    }
}

public sealed class GUIBattleTutorialQuestItemCommandDarkenEntity(int entityId) : GUIBattleTutorialItemOnlyCommand
{
    public override void OnActivate()
    {
        // A missing or dead entity leaves the panel as it is, while OnDeactivate hides it in any
        // case.
        if (ClientBattleContext.Dynamics.GetValueOrNull(entityId) is { IsDead: false } entity)
            DarkenPanel.Show3D(entity);
    }

    public override void OnDeactivate() => DarkenPanel.Hide();
}

public sealed class GUIBattleTutorialQuestItemCommandDarkenMapArea(Recti rect) : GUIBattleTutorialItemOnlyCommand
{
    public override void OnActivate() => DarkenPanel.Show3D(rect);

    public override void OnDeactivate() => DarkenPanel.Hide();
}

/// <summary>Points at an element of the interface by its name. When that one goes away, it looks for another of the name.</summary>
public abstract class GUIBattleTutorialWidgetCommand(string widgetName) : GUIBattleTutorialItemOnlyCommand
{
    private Routine? m_watcher;

    public override void OnActivate() => m_watcher = Quest.TutorialController.StartRoutine(Follow());

    /// <summary>
    /// The routine is stopped first, or it could call Show again after the last Hide.
    /// </summary>
    public override void OnDeactivate()
    {
        Quest.TutorialController.StopRoutine(m_watcher);
        Hide();
    }

    protected abstract void Show(GUIBattleTutorialWidget widget);

    /// <summary>
    /// Must bear being called without a Show before it and twice in a row: the routine calls it
    /// when the widget goes away, and OnDeactivate calls it again.
    /// </summary>
    protected abstract void Hide();

    /// <summary>
    /// Shows the widget, waits frame by frame until it goes away, hides and searches anew. The
    /// routine ends as soon as no registered widget has the name, and only another activation
    /// starts it again.
    /// </summary>
    private IEnumerator Follow()
    {
        while (Quest.TutorialController.GetTutorialWidget(widgetName, true).IsAlive(out var widget))
        {
            Show(widget);
            // The name is tested too, because a widget can stay on the screen and come to stand
            // for something else.
            while (widget != null && widget.IsActiveAndEnabled && widget.Names.Contains(widgetName))
                yield return RoutineWait.EndOfFrame;
            // Has to come before the next search, as a new Show overwrites what this Hide needs,
            // such as the arrow.
            Hide();
        }
    }
}

public sealed class GUIBattleTutorialQuestItemCommandDarkenWidget(string widgetName) : GUIBattleTutorialWidgetCommand(widgetName)
{
    protected override void Show(GUIBattleTutorialWidget widget) => DarkenPanel.Show2D(widget);

    protected override void Hide() => DarkenPanel.Hide();
}

public sealed class GUIBattleTutorialQuestItemCommandMarkWidget(string widgetName) : GUIBattleTutorialWidgetCommand(widgetName)
{
    /// <summary>
    /// The arrow hangs under the screen's root and not under the widget, so it has to be destroyed
    /// separately.
    /// </summary>
    private SceneObject? m_arrow;

    protected override void Show(GUIBattleTutorialWidget widget) => m_arrow = GUIBattleTutorialArrow.PointAt(widget, Quest.TutorialController.ArrowPrefab);

    protected override void Hide() => SceneObject.Destroy(m_arrow);
}
