/*
 * Holds the buttons that change what is selected or how the next selection works. The plain ones
 * pass a tap straight to Hud.Selection, EntitySelectionHelper or a layout.
 * GUIBattleAddingSelectionModeController also listens: Initiate subscribes it to the selection and
 * the dispatcher, its tween follows SelectionMode, and OnDestroyed lets go of both.
 * GUIBattleClickAction has no behavior of its own and runs whatever was put into OnClickAction.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

public class GUIBattleActionDeselect : SceneComponent
{
    public void OnClick() => Hud.Selection.ClearSelection();
}

public class GUIBattleActionSelectionAll : SceneComponent
{
    private const int NobodyText = 19146;

    public void OnClick()
    {
        EntitySelectionHelper.SelectAllUnitsOnMap2();
        // The call above hands back no result, so success is read from the selection: any type but
        // Units brings the hint and the refusal.
        if (Hud.Selection.SelectionType == UnitSelectionType.Units)
            return;
        Hud.ShowHint(Texts.Get(NobodyText));
        Hud.Deny();
    }
}

public class GUIBattleActionSelectionPolygon : GUIBattleCaptionedAction
{
    private const int LassoText = 110002;

    protected override string Caption => Texts.Get(LassoText);

    public void OnClick() => Hud.Layouts.SelectPolygon.Activate();
}

public class GUIBattleActionSelectionRectangle : GUIBattleCaptionedAction
{
    protected override string Caption => FixedTexts.Get("框选");

    public void OnClick() => Hud.Layouts.SelectRectangle.Activate(SelectRectangleActivationWay.Button);
}

/// <summary>Switches between replacing the selection and adding to it. Layouts that can't add switch back.</summary>
public class GUIBattleAddingSelectionModeController : GUIBattleCaptionedAction
{
    private const int AddText = 110003;

    [FromTemplate] private Tween m_tweener = null!;

    private UnitSelection? m_selection;
    private GUIBattleDispatcher? m_dispatcher;

    protected override string Caption => Texts.Get(AddText);

    private static bool IsAdding => Hud.Selection.SelectionMode == UnitSelectionMode.Add;

    /// <summary>
    /// To be called once: a second call would subscribe the handlers twice, while OnDestroyed
    /// removes them once.
    /// </summary>
    public void Initiate()
    {
        (m_selection, m_dispatcher) = (Hud.Selection, Hud.Dispatcher);
        m_selection.OnSelectionModeChanged += OnSelectionModeChanged;
        m_dispatcher.OnLayoutChanged += OnLayoutChanged;
    }

    public void OnClick() => Hud.Selection.SelectionMode = IsAdding ? UnitSelectionMode.Replace : UnitSelectionMode.Add;

    protected override void OnEnabled()
    {
        // Sets the end state at once instead of playing towards it, 1 for adding and 0 for
        // replacing. It can run before Initiate; m_selection is then null and the mode isn't read.
        m_tweener.Sample(m_selection != null && IsAdding ? 1 : 0, false);
        m_tweener.Enabled = false;
    }

    protected override void OnDestroyed()
    {
        m_selection?.OnSelectionModeChanged -= OnSelectionModeChanged;
        if (m_dispatcher != null)
            m_dispatcher.OnLayoutChanged -= OnLayoutChanged;
    }

    private void OnSelectionModeChanged() => m_tweener.Play(IsAdding);

    private void OnLayoutChanged()
    {
        // Styles is a set of flags, and a layout without this one forces Replace. The event must
        // come only once there is an active layout.
        if ((Hud.Dispatcher.ActiveLayout!.Styles & GUIBattleLayoutStyles.SupportSelectionModeAdd) == 0)
            Hud.Selection.SelectionMode = UnitSelectionMode.Replace;
    }
}

/// <summary>A confirming or cancelling button; the active layout says what it does.</summary>
public class GUIBattleClickAction : SceneComponent
{
    [FromTemplate(Optional = true)] private Tween? m_tweenBackground;
    [FromTemplate(Optional = true)] private Tween? m_tweenOk;

    public Action? OnClickAction { get; set; }

    public void SetAvailable() => GreyOut(false);

    public void SetUnavailable() => GreyOut(true);

    public void OnClick() => OnClickAction.SCSafeInvoke();

    /// <summary>
    /// Playing forward greys out, backward restores. Each tween is optional, so a template may have
    /// both, one or none.
    /// </summary>
    private void GreyOut(bool isGrey)
    {
        if (m_tweenBackground != null)
            m_tweenBackground.Play(isGrey);
        if (m_tweenOk != null)
            m_tweenOk.Play(isGrey);
    }
}
