using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

using Mode = GUIBattleLayoutType;
using Spec = ClientUnitStateSpecType;

/// <summary>A special action that needs a target. The mode lasts while any selected unit can perform it.</summary>
public abstract class GUIBattleLayoutAbstractUnitTargeting(Mode layoutType, Spec specType, ModeText banner) : GUIBattleModeLayout
{
    private ObserverSelectedUnits? m_observerSelectedUnits;

    public override Mode LayoutType => layoutType;

    /// <summary>The selected units that can perform the action.</summary>
    public IReadOnlyList<ClientUnit> ObservableUnits => m_observerSelectedUnits?.ObservableUnits ?? [];

    public int ObservableUnitsVersion => m_observerSelectedUnits?.Version ?? int.MaxValue;
    protected override string Banner => Text(banner);

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        m_observerSelectedUnits = new ObserverSelectedUnits((int)specType, OnUnitsChanged);
        base.OnActivate(activateObjects, arg);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        m_observerSelectedUnits = null;
    }

    public override void UpdateLayout() => m_observerSelectedUnits?.Update();

    /// <summary>Some are left.</summary>
    protected virtual void ObservableUnitsChanged() { }

    private void OnUnitsChanged()
    {
        if (ObservableUnits.Count == 0)
            LeaveMode();
        else
            ObservableUnitsChanged();
    }
}

public class GUIBattleLayoutUnitPatrolTargeting() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitPatrolTargeting, Spec.Patrol, ModeText.Patrol)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitPatrolTargeting;
}

public class GUIBattleLayoutUnitAircraftsRebase() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitAircraftsRebase, Spec.AircraftRebase, ModeText.ChooseAirport)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitAircraftsRebase;
}

public class GUIBattleLayoutUnitPsionicTargeting() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitPsionicTargeting, Spec.PsiAttack, ModeText.ChoosePoint)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitPsionicTargeting;
}

public class GUIBattleLayoutUnitDemining() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitDemining, Spec.DemineGround, ModeText.ChooseTarget)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitDemining;
}

public class GUIBattleLayoutUnitLoading() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitLoading, Spec.CanLoaded, ModeText.ChooseTarget)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitLoading;
}

public class GUIBattleLayoutUnitBomberTargeting() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitBomberTargeting, Spec.Bomber, ModeText.BomberRun)
{
    protected override SceneObject Panel => GUI2D.PanelConfirm;
    protected override AbstractGestureHandler Handler => Handlers.UnitBomberTargeting;

    protected override void ObservableUnitsChanged() => Screen.ActionEffects.BomberTargeting.RouteUpdate();
}

/// <summary>Shows how far each gun reaches.</summary>
public class GUIBattleLayoutUnitBombardTargeting() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitBombardTargeting, Spec.Bombard, ModeText.Bombard)
{
    private readonly Dictionary<ClientUnit, UnitBombardRadiusComponent> m_bombardRadiusActions = [];

    protected override AbstractGestureHandler Handler => Handlers.UnitBombardTargeting;

    public override void UpdateLayout()
    {
        base.UpdateLayout();
        HideCircles(ObservableUnits);
        for (var i = 0; i < ObservableUnits.Count; i++)
            if (!m_bombardRadiusActions.ContainsKey(ObservableUnits[i]) && ClientUnitHelper.GetBombardWeaponType(ObservableUnits[i]) is { } weapon)
                m_bombardRadiusActions[ObservableUnits[i]] = UnitBombardRadiusComponent.Show(ObservableUnits[i], weapon);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        HideCircles([]);
        base.OnDeactivate(deactivateObjects);
    }

    private void HideCircles(IReadOnlyList<ClientUnit> except)
    {
        foreach (var (unit, circle) in m_bombardRadiusActions)
            if (!except.Contains(unit) || ClientUnitHelper.GetBombardWeaponType(unit) == null)
            {
                circle.PlayAreaHide();
                m_bombardRadiusActions.Remove(unit);
            }
    }
}

/// <summary>While mines are planned, they are drawn on top of the tiles.</summary>
public class GUIBattleLayoutUnitMining() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitMining, Spec.MineGround, ModeText.Mining)
{
    private const int MinesLayers = 1 << 22;

    protected override SceneObject Panel => GUI2D.PanelMiningReconstructor.SceneObject;

    /// <summary>The handler fills the panel as it starts, so it starts when that is shown.</summary>
    public override void OnPostActivate(object? arg)
    {
        base.OnPostActivate(arg);
        MoveMines(FieldCamera.CachedCamera, Screen.CameraTransparentBuilding);
        GestureManager.ActiveGestureHandler = Handlers.UnitMining;
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        MoveMines(Screen.CameraTransparentBuilding, FieldCamera.CachedCamera);
        base.OnDeactivate(deactivateObjects);
    }

    private static void MoveMines(Camera from, Camera to)
    {
        from.CullingMask &= ~MinesLayers;
        to.CullingMask |= MinesLayers;
    }
}

/// <summary>The next order, given as usual, keeps the units together. Any order ends the mode.</summary>
public class GUIBattleLayoutUnitSameSpeed() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitSameSpeed, Spec.SameSpeed, ModeText.SameSpeed)
{
    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        base.OnActivate(activateObjects, arg);
        AICommandHelper.OnAICommandSended += OnAICommandSended;
        Handlers.Idle.SetSelectionModeReplaceClickHandler(UnitSpeedMoveStyle.SameSpeed);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        AICommandHelper.OnAICommandSended -= OnAICommandSended;
        Handlers.Idle.SetSelectionModeReplaceClickHandler(UnitSpeedMoveStyle.DifferentSpeed);
        base.OnDeactivate(deactivateObjects);
    }

    protected override void ObservableUnitsChanged()
    {
        if (!ClientUnitHelper.IsSelectedGroopCanMoveWithSameSpeed())
            LeaveMode();
    }

    private static void OnAICommandSended(AIComm command) => LeaveMode();
}

/// <summary>The banner counts the units that still wait.</summary>
public class GUIBattleLayoutUnitTakePositions() : GUIBattleLayoutAbstractUnitTargeting(Mode.UnitTakePositions, Spec.TakePositions, ModeText.PositionsLeft)
{
    protected override AbstractGestureHandler Handler => Handlers.UnitTakePositions;
    protected override string Banner => Texts.Format((int)ModeText.PositionsLeft, Manager.NotSendedUnitsCount);

    private static UnitTakePositionsManager Manager => Handlers.UnitTakePositions.UnitTakePositionsManager!;

    public override void OnPostActivate(object? arg)
    {
        base.OnPostActivate(arg);
        Manager.OnUnitsCountUpdate += OnUnitsCountUpdate;
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        Manager.OnUnitsCountUpdate -= OnUnitsCountUpdate;
    }

    private void OnUnitsCountUpdate(int count) => GUI2D.ModeDescriptor.Show(Banner);
}

public class GUIBattleLayoutSuperWeaponTargeting : GUIBattleModeLayout
{
    public override Mode LayoutType => Mode.SuperWeaponTargeting;
    protected override SceneObject Panel => GUI2D.PanelConfirm;
    protected override AbstractGestureHandler Handler => Handlers.SuperWeaponTargeting;
    protected override string Banner => Text(BattleEntityUtils.IsConfederation(OwnSide) ? ModeText.SpaceStrike : ModeText.NuclearStrike);

    public override void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        Selection.ClearSelection();
        base.OnActivate(activateObjects, arg);
    }

    protected override void OnUpdate()
    {
        if (OwnSide.SuperWeaponReadyCount() == 0)
            LeaveMode();
    }
}

/// <summary>Its argument is the number of the message's text.</summary>
public class GUIBattleLayoutChatMarkerSet : GUIBattleModeLayout
{
    public override Mode LayoutType => Mode.ChatMarkerSet;
    protected override AbstractGestureHandler Handler => Handlers.ChatMarkerSet;
    protected override string Banner => Text(ModeText.ChoosePoint);

    public override void OnPostActivate(object? arg)
    {
        base.OnPostActivate(arg);
        Handlers.ChatMarkerSet.Initiate((int)arg!);
    }
}
