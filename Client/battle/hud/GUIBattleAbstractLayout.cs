using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>
/// Says what the interface shows in one mode and who gets the gestures. It switches nothing on or off as it comes and goes,
/// but fills the dispatcher's sets. Enabled only while it is active.
/// </summary>
public abstract class GUIBattleAbstractLayout : SceneComponent
{
    public abstract GUIBattleLayoutType LayoutType { get; }
    public virtual GUIBattleLayoutStyles Styles => GUIBattleLayoutStyles.None;
    public bool IsActive => Dispatcher.ActiveLayout == this;

    /// <summary>Shown as far as the mission allows.</summary>
    protected virtual HudControls Controls => HudControls.None;

    /// <summary>Shown in any case.</summary>
    protected virtual SceneObject? Panel => null;

    /// <summary>Made active together with the layout; without one, the handler stays as it is.</summary>
    protected virtual AbstractGestureHandler? Handler => null;

    public void Activate(object? arg = null) => Dispatcher.ActivateLayout(this, arg);

    public void Deactivate() => Dispatcher.DeactivateLayout(this);

    public virtual void OnActivate(HashSet<SceneObject> activateObjects, object? arg)
    {
        if (Handler != null)
            GestureManager.ActiveGestureHandler = Handler;
        activateObjects.UnionWith(Controls.Widgets(Screen.UISwitcher).Where(control => control.IsAllowed).Select(control => control.Widget));
        if (Panel != null)
            activateObjects.Add(Panel);
    }

    /// <summary>When everything has been shown and hidden.</summary>
    public virtual void OnPostActivate(object? arg) { }

    /// <summary>Has to name all that the layout may have shown.</summary>
    public virtual void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        deactivateObjects.UnionWith(Controls.Widgets(Screen.UISwitcher).Select(control => control.Widget));
        if (Panel != null)
            deactivateObjects.Add(Panel);
    }

    public virtual void OnUISwitcherChanged(BattleUISwitcher uiSwitcher)
    {
        foreach (var (widget, isAllowed) in Controls.Widgets(uiSwitcher))
            widget.SetActive(isAllowed);
    }

    /// <summary>Right after the activation, then every frame.</summary>
    public virtual void UpdateLayout() { }

    protected override void OnCreated() => Enabled = false;

    protected override void OnUpdate() => UpdateLayout();
}

/// <summary>A layout that waits for something on the field: the banner says for what, and a button gives up.</summary>
public abstract class GUIBattleModeLayout : GUIBattleAbstractLayout
{
    protected override HudControls Controls => HudControls.Groups | HudControls.Powers;
    protected override SceneObject Panel => GUI2D.PanelCancelation;
    protected abstract string Banner { get; }

    public override void OnPostActivate(object? arg)
    {
        GUI2D.ButtonCancelationCancel.OnClickAction = LeaveMode;
        GUI2D.ModeDescriptor.Show(Banner);
    }

    public override void OnDeactivate(HashSet<SceneObject> deactivateObjects)
    {
        base.OnDeactivate(deactivateObjects);
        GUI2D.ButtonCancelationCancel.OnClickAction = null;
        GUI2D.ModeDescriptor.Hide();
    }

    protected static string Text(ModeText text) => Texts.Get((int)text);
}

/// <summary>The numbers of the banner's texts.</summary>
public enum ModeText
{
    PlaceBuilding = 500,
    ChooseRallyPoint = 501,
    ChooseTarget = 502,
    Bombard = 503,
    Patrol = 504,
    Mining = 505,
    BomberRun = 506,
    SpaceStrike = 507,
    NuclearStrike = 508,
    ChooseAirport = 509,
    DrawRectangle = 510,
    DrawPolygon = 511,
    ChoosePoint = 512,
    RallyPointSet = 513,
    AddingMode = 514,
    ChooseCommonRallyPoint = 516,
    CommonRallyPointSet = 517,
    SameSpeed = 520,
    PositionsLeft = 521,
    RemoveBuilding = 540,
}
