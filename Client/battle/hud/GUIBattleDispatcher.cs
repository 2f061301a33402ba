using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Keeps one layout active at a time. What the old and the new one both show is handed over without being switched off.</summary>
public class GUIBattleDispatcher : SceneComponent, IBattleReplayRestartable
{
    private readonly HashSet<SceneObject> m_activateObjects = [];
    private readonly HashSet<SceneObject> m_deactivateObjects = [];
    private bool m_isBussy;
    private BattleScreen? m_followedScreen;

    /// <summary>No layout may be activated from here.</summary>
    public event Action? OnLayoutChanged;

    public GUIBattle2D GUI2D { get; set; } = null!;
    public GUIBattleAbstractLayout? ActiveLayout { get; private set; }
    public GUIBattleAbstractLayout? PrevActiveLayout { get; private set; }

    /// <summary>Set only during a change.</summary>
    public GUIBattleAbstractLayout? NewActiveLayout { get; private set; }

    /// <summary>Held by the windows that take the keyboard.</summary>
    public Locker HotkeyLocker { get; private set; } = new();

    /// <summary>While it is held, a long tap opens no selection frame.</summary>
    public Locker LongTapLocker { get; private set; } = new();

    /// <summary>What the layouts' hooks throw is logged, and the change is carried through.</summary>
    public void ActivateLayout(GUIBattleAbstractLayout? layout, object? arg = null)
    {
        const string Busy = "Can not be activated layout until the activation is another layout";
        if (m_isBussy)
            throw new SCException($"{Busy} (layout={(layout != null ? layout.GetType().Name : "null")})", Busy);
        if (layout == ActiveLayout)
            return;
        m_isBussy = true;
        try
        {
            Change(layout, arg);
        }
        finally
        {
            m_isBussy = false;
            m_activateObjects.Clear();
            m_deactivateObjects.Clear();
        }
    }

    public void DeactivateLayout(GUIBattleAbstractLayout layout)
    {
        if (layout == ActiveLayout)
            ActivateLayoutBySelection();
    }

    /// <summary>Who only watches never gets the player's controls.</summary>
    public void ActivateLayoutBySelection() => ActivateLayout(BattleStartModeHelper.IsOB ? Layouts.ReplayDefault : Selection.SelectionType switch
    {
        UnitSelectionType.Units => Layouts.SelectionUnits,
        UnitSelectionType.Building => Layouts.SelectionBuilding,
        _ => Layouts.Default,
    });

    /// <summary>No layout can be activated from now until the scene has been reset.</summary>
    public void ReplayRestart()
    {
        ActivateLayout(null);
        GestureManager.ActiveGestureHandler = Handlers.Empty;
        m_isBussy = true;
    }

    public void OnSceneReset()
    {
        m_isBussy = false;
        PrevActiveLayout = NewActiveLayout = null;
        GUI2D = null!;
        (HotkeyLocker, LongTapLocker) = (new Locker(), new Locker());
        OnLayoutChanged = null;
    }

    public void OnGameObjectsActivated() => Begin();

    protected override void OnFirstUpdate()
    {
        if (!BattleStartModeHelper.IsOB)
        {
            m_followedScreen = Screen;
            m_followedScreen.OnUISwitcherChanged += OnUISwitcherChanged;
            Selection.OnSelectionChanged += OnSelectionChanged;
        }
        Begin();
    }

    protected override void OnDestroyed()
    {
        if (!ReferenceEquals(m_followedScreen, null))
            m_followedScreen.OnUISwitcherChanged -= OnUISwitcherChanged;
    }

    private void Begin()
    {
        GUIBattleLayoutDefault.Initiate();
        ActivateLayoutBySelection();
    }

    private void Change(GUIBattleAbstractLayout? layout, object? arg)
    {
        Screen.UnitTipsWindow.Close();
        (PrevActiveLayout, NewActiveLayout) = (ActiveLayout, layout);
        Run(ActiveLayout, old => old.OnDeactivate(m_deactivateObjects));
        Run(ActiveLayout, old => old.Enabled = false);
        ActiveLayout = layout;
        Run(layout, next => next.Enabled = true);
        Run(layout, next => next.OnActivate(m_activateObjects, arg));
        foreach (var widget in m_deactivateObjects.Except(m_activateObjects))
            widget.SetActive(false);
        foreach (var widget in m_activateObjects)
            widget.SetActive(true);
        Run(layout, next =>
        {
            next.OnPostActivate(arg);
            next.UpdateLayout();
        });
        NewActiveLayout = null;
        OnLayoutChanged?.SCSafeInvoke();
    }

    private static void Run(GUIBattleAbstractLayout? layout, Action<GUIBattleAbstractLayout> hook)
    {
        if (layout != null)
            hook.SCSafeInvoke(layout);
    }

    private void OnSelectionChanged()
    {
        // A layout that clears the selection as it is activated knows what it does.
        if (!m_isBussy && ActiveLayout != null && ActiveLayout.Styles.HasFlag(GUIBattleLayoutStyles.DeactivateAtSelectionChanges))
            ActivateLayoutBySelection();
    }

    private void OnUISwitcherChanged(BattleUISwitcher uiSwitcher)
    {
        if (ActiveLayout != null)
            ActiveLayout.OnUISwitcherChanged(uiSwitcher);
    }
}

/// <summary>Makes the layouts on its object known to the battle's screen.</summary>
public class GUIBattleLayoutsTuner : SceneComponent
{
    protected override void OnCreated() => GetComponentInParent<BattleScreen>(true)!.Layouts = new GUIBattleLayouts(SceneObject);
}
