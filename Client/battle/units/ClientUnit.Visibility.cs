/*
 * Combines two reasons for hiding a unit, the fog state and whether its cell is on screen, into
 * one switch for model and collider. SetFogVisible and SetCameraVisible lead to DoSetVisible,
 * which updates CameraInvisible and FogInvisible and compares them with FullInvisible, the record
 * of the last switch. Colouring runs beside this: UpdateVisibleType derives a type from the fog
 * state and the forest flag, and Recolor swaps the recolouring renderers. The fog state must be
 * set before the camera changes, since DoSetVisible asserts that it isn't Undefined.
 */
using static com.stonecrow.vyr.scenes.battle.entities.ClientUnitStates;

namespace com.stonecrow.vyr.scenes.battle.entities;

// The model is switched on only while neither the fog nor the edge of the screen hides it. Apart from that it is coloured by its
// side, and by whether it hides or has been found.
public partial class ClientUnit
{
    private const string OpaqueShader = "VYR3/Entity Recolored", TransparentShader = "VYR3/Entity Transparent Recolored";

    private static readonly MaterialValues NoValues = new();

    private readonly List<SceneObject> m_childGameObjects = [];
    private ClientUnitVisibleState m_visibleState;
    private EntityRecolorerRenderers? m_recolorerRenderers;

    public ClientUnitVisibleState VisibleState => InPlay(m_visibleState);
    public ClientUnitVisibleType VisibleType { get; private set; }
    public bool IsCameraVisible => InPlay(!HasAny(CameraInvisible));
    public bool IsVisible => InPlay(!HasAny(CameraInvisible | FogInvisible));
    public bool IsFogVisible => VisibleState is ClientUnitVisibleState.Visible or ClientUnitVisibleState.Detected;
    /// <summary>
    /// Differs from IsFogVisible for Hidden units: those of an allied side count as visible here.
    /// </summary>
    public bool IsVisibleForUser => IsVisibleHelper(VisibleState);
    public bool IsFogHidden => VisibleState == ClientUnitVisibleState.Hidden;
    public bool IsFogDetected => VisibleState == ClientUnitVisibleState.Detected;
    public Renderer[] Renderers { get; private set; } = [];
    public bool IsRendererVisible => Array.Exists(InPlay(Renderers), static renderer => renderer.WasSeen);

    public bool IsInForest
    {
        get => InPlay(HasAny(InForest));
        set
        {
            if (value == HasAny(InForest))
                return;
            // Must precede UpdateVisibleType, which reads the flag to choose the colour.
            SetStates(InForest, value);
            UpdateVisibleType();
            DoChangeIndicators();
            if (HasAny(Selected))
                DoStartSelectionActionEffect(false);
        }
    }

    private bool IsCellOnScreen => MapCell is { IsCameraVisible: true };

    public bool IsVisibleOnRenderer(Frustum planes) => Array.Exists(InPlay(Renderers), renderer => renderer.WasSeen && planes.Sees(renderer.Bounds));

    public void SetCameraVisible(bool visible)
    {
        if (visible != IsCameraVisible)
            DoSetVisible(visible, m_visibleState);
    }

    public void SetFogVisible(ClientUnitVisibleState visibleState)
    {
        // Weaker than CheckActive: Dead isn't in the mask, so the fog may still change over a dead
        // unit that is Active.
        CheckStates(Active | Defunct, Active);
        SCDebug.Assert(visibleState != ClientUnitVisibleState.Undefined);
        if (visibleState != m_visibleState)
            DoSetVisible(IsCameraVisible, visibleState);
    }

    public void FullShow() => SetCameraVisible(IsCellOnScreen);

    public void Show()
    {
        if (!IsDead)
            ClientBattleContext.Screen.MinimapRenderer.UnitAdd(this);
    }

    /// <summary>Takes it out of the selection and off the minimap.</summary>
    public void Hide()
    {
        StopWaitingIdle2();
        HideHelper();
        if (BattleEntityUtils.IsOwnSide(Side))
            ClientBattleContext.Selection.Remove(this);
        ClientBattleContext.Screen.MinimapRenderer.UnitRemove(this);
    }

    public void RestoreVisibility() => EmberUtils.SetActiveWidgets(m_childGameObjects, true);

    public void UpdateVisibleType(bool force = false)
    {
        var inForest = HasAny(InForest);
        // A unit Hidden on open ground keeps the plain Visible colour, while the same state in a
        // forest gives HiddenInForest. Invisible keeps the present type, so it recolours only when
        // forced.
        var type = m_visibleState switch
        {
            ClientUnitVisibleState.Hidden => inForest ? ClientUnitVisibleType.HiddenInForest : ClientUnitVisibleType.Visible,
            ClientUnitVisibleState.Visible => inForest ? ClientUnitVisibleType.DetectedInForest : ClientUnitVisibleType.Visible,
            ClientUnitVisibleState.Detected => inForest ? ClientUnitVisibleType.DetectedInForest : ClientUnitVisibleType.Detected,
            _ => VisibleType,
        };
        if (!Enum.IsDefined(m_visibleState))
            SCDebug.Error("ClientUnit::Invalid m_visibleState", new ClientEventPairList { { CEParamNameS.VisibleState, m_visibleState } });
        else if (type != ClientUnitVisibleType.Undefined && (type != VisibleType || force))
            Recolor(type);
    }

    /// <summary>
    /// Hidden depends on who owns the unit: the same state leaves an ally's model on and switches
    /// an enemy's off.
    /// </summary>
    private bool IsVisibleHelper(ClientUnitVisibleState state) =>
        state is ClientUnitVisibleState.Visible or ClientUnitVisibleState.Detected ||
            (state == ClientUnitVisibleState.Hidden && BattleEntityUtils.IsAllySide(Side));

    /// <summary>May run again inside itself, by way of the cell; the inner run then does the switching.</summary>
    private void DoSetVisible(bool isCameraVisible, ClientUnitVisibleState visibleState)
    {
        SCDebug.Assert(visibleState != ClientUnitVisibleState.Undefined);
        var isFogChanged = visibleState != m_visibleState;
        SetStates(CameraInvisible, !isCameraVisible);
        // Raised here and lowered by whichever run gets to the switch first. Say a unit flagged
        // off screen turns from Invisible to Visible while its cell is on screen:
        // ChangeVisibleState calls FullShow, which enters this method again. That inner run
        // switches the model on and clears the flag, so the outer run just refreshes the
        // indicators.
        m_states |= NeedSetVisibility;
        if (isFogChanged)
            ChangeVisibleState(visibleState);
        var isHidden = HasAny(CameraInvisible | FogInvisible);
        // VisibilityUndefined forces the first switch in either direction, since FullInvisible
        // doesn't yet tell what the model shows. Later a switch needs the wanted and the recorded
        // state to differ.
        var mustSwitch = HasAny(NeedSetVisibility) && (HasAny(VisibilityUndefined) || HasAny(FullInvisible) != isHidden);
        m_states &= ~(NeedSetVisibility | VisibilityUndefined);
        if (mustSwitch && isHidden)
            BecameFullInvisible();
        else if (mustSwitch)
            BecameFullVisible();
        else if (isFogChanged)
            DoChangeIndicators();
    }

    private void ChangeVisibleState(ClientUnitVisibleState visibleState)
    {
        var previous = m_visibleState;
        // Stored before FullShow, whose nested DoSetVisible hands m_visibleState back and must see
        // no fog change, or it would come here again.
        m_visibleState = visibleState;
        if (IsVisibleHelper(visibleState))
        {
            m_states &= ~FogInvisible;
            Show();
            FullShow();
        }
        else if (previous == ClientUnitVisibleState.Undefined || IsVisibleHelper(previous))
        {
            // Reached when the unit drops out of sight. A change between two unseen states, such
            // as an enemy's from Invisible to Hidden, skips both branches. CameraInvisible is set
            // too, because FullShow asks the cell again once the unit comes back into sight.
            m_states |= CameraInvisible | FogInvisible;
            Hide();
        }
        UpdateVisibleType();
        if (previous == ClientUnitVisibleState.Hidden && visibleState == ClientUnitVisibleState.Detected && BattleEntityUtils.IsOwnSide(Side))
            ClientBattleContext.Screen.MinimapRenderer.OurHiddenUnitDetected(this);
    }

    private void BecameFullVisible()
    {
        m_states &= ~FullInvisible;
        Collider.Enabled = !IsDead;
        RestoreVisibility();
        StartWaitingIdle2();
        EventExecutor.Execute<IUnitVisable>(static component => component.BecameVisible());
        SetFlashesVisible(true);
        DoChangeIndicators();
        // HideHelper dropped the action effect when the model went off, so a unit that is still
        // selected gets it again.
        if (HasAny(Selected))
            DoStartSelectionActionEffect(false);
        UpdateAllyEffect();
    }

    private void BecameFullInvisible()
    {
        m_states |= FullInvisible;
        Collider.Enabled = false;
        StopWaitingIdle2();
        // CameraInvisible or FogInvisible is already set by now, so the recalculation in here
        // yields None and closes the menu.
        HideHelper();
        EventExecutor.Execute<IUnitVisable>(static component => component.BecameInvisible());
        SetFlashesVisible(false);
        EmberUtils.SetActiveWidgets(m_childGameObjects, false);
    }

    private void HideHelper()
    {
        StartActionEffect(null);
        DoChangeIndicators();
    }

    private void ClearRendererValues()
    {
        foreach (var renderer in Renderers)
            renderer.WriteValues(NoValues);
    }

    private void Recolor(ClientUnitVisibleType type)
    {
        VisibleType = type;
        RecoloringRenderersFree();
        var look = Side.Appearance;
        var timing = ClientBattleContext.Screen.Appearance;
        // Detected gets fresh copies because MakeFlickering changes shader and keyword; done to
        // the materials shared in Side.ReplaceMaterials, that would show on the side's other units
        // too.
        m_recolorerRenderers = type switch
        {
            ClientUnitVisibleType.HiddenInForest => new EntityRecolorerRenderers(this, look.UnitInForestMaterialCreator),
            ClientUnitVisibleType.Detected => new EntityRecolorerRenderersDetected(this, new EntityMaterialCreatorNewCustomize(MakeFlickering),
                look.UnitFoggyDetectedColor, timing.UnitDetectedFlashingDuration, timing.UnitFlickeringDuration),
            ClientUnitVisibleType.DetectedInForest => new UnitRecolorerRenderersInForestDetected(this, look.UnitInForestDetectedMaterialCreator,
                look.UnitInForestColor, look.UnitInForestDetectedColor, timing.UnitDetectedFlashingDuration, timing.UnitFlickeringDuration),
            _ => new EntityRecolorerRenderers(this, new EntityMaterialCreatorBySideCustomize(Side, Side.ReplaceMaterials, HueRecoloringMaterial)),
        };
    }

    private void RecoloringRenderersFree()
    {
        try
        {
            m_recolorerRenderers?.Free();
        }
        catch (Exception exception)
        {
            SCDebug.Exception(exception);
        }
        // A failed Free is logged and the set is dropped all the same, so Recolor can go on to
        // build the next one.
        m_recolorerRenderers = null;
    }

    private void HueRecoloringMaterial(Material material) => BattleEmberUtils.InitiateHueRecoloringMaterial(material, Side.Appearance.UnitHue,
        !IsBadModel && Prototype.Fraction == Side.Fraction ? Side.Appearance.Index : -1);

    private void MakeFlickering(Material material)
    {
        HueRecoloringMaterial(material);
        // Materials on another shader keep theirs, and the keyword and the floats are set on them
        // as well.
        if (material.Shader == Shader.Find(OpaqueShader))
            material.Shader = Shader.Find(TransparentShader)!;
        material.EnableKeyword("SC_FLICKERING_ON");
        material.SetFloat("_FlickeringS", ClientBattleContext.Screen.Appearance.UnitFoggyFlickeringColorS);
        material.SetFloat("_FlickeringV", ClientBattleContext.Screen.Appearance.UnitFoggyFlickeringColorV);
    }
}
