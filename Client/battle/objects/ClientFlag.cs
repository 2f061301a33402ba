/*
 * Represents a flag that can change hands again and again. Side holds the owner, while the
 * capturing side and its progress live in the ring component and are only passed through here.
 * Initiate has to run first, since it creates the ring and finds the pole that the other methods
 * use without a null check. Progress commands set ProgressSide and TimerProgress; Capture then
 * settles the owner and clears InProgress. Free takes the flag off the list and the minimap, and
 * ForcedReset gives the ring back.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>A flag that the sides take from each other: a pole in its owner's colour and a ring that fills in that of the capturing side.</summary>
public sealed class ClientFlag : ClientEntity
{
    private ClientFlagAreaComponent m_flagArea = null!;
    private ClientFlagStickComponent m_flagStick = null!;
    /// <summary>
    /// Keeps ProgressSide from calling ShowCapture at each assignment. HideCapture clears it, so
    /// the next assignment shows the ring again.
    /// </summary>
    private bool m_isCaptureShowing;

    public int Bonus { get; private set; }

    public int Sight { get; private set; }

    public int Attack { get; private set; }

    public int Cp { get; private set; }

    public int TitleId { get; private set; }

    public int HintId { get; private set; }

    /// <summary>Above 0 the flag shows this text on the battlefield.</summary>
    public int NameId { get; private set; }

    /// <summary>In ticks.</summary>
    public int CaptureTime { get; private set; }

    /// <summary>In cells.</summary>
    public int CaptureRadius { get; private set; }

    public int BonusRaidus { get; private set; }

    public ClientFlagModelType ModelId { get; private set; }

    /// <summary>The owner; none while the flag is neutral.</summary>
    public ClientBattleSide? Side { get; private set; }

    /// <summary>Progress has been shown since the last capture.</summary>
    public bool InProgress { get; private set; }

    public ClientBattleSide? ProgressSide
    {
        get => m_flagArea.ProgressSide;
        set
        {
            m_flagArea.ProgressSide = value;
            if (!m_isCaptureShowing)
                ShowCapture();
        }
    }

    /// <summary>
    /// Writing any value, even 0, marks the flag as in progress. Capture writes to the ring
    /// directly for that reason: going through this setter would make each capture look like one
    /// whose progress was shown.
    /// </summary>
    public float TimerProgress
    {
        get => m_flagArea.TimerProgress;
        set => (InProgress, m_flagArea.TimerProgress) = (true, value);
    }

    private static GUIBattleMinimapRenderer Minimap => ClientBattleContext.Screen.MinimapRenderer;

    public void Initiate(int id, int bonus, int sight, int attack, int cp, int titleId, int hintId, int nameId, int captureTime, int captureRadius,
        int bonusRadius, ClientFlagModelType modelId)
    {
        (Id, Bonus, Sight, Attack, Cp, TitleId, HintId, NameId) = (id, bonus, sight, attack, cp, titleId, hintId, nameId);
        (CaptureTime, CaptureRadius, BonusRaidus, ModelId, Side, InProgress) = (captureTime, captureRadius, bonusRadius, modelId, null, false);
        var prefabs = ClientBattleContext.Screen.ActionPrefabCollection;
        SCDebug.Assert(prefabs.FlagArea != null, "Can't find Flag Area prefab in collection");
        m_flagArea = GroundActions.Create<ClientFlagAreaComponent>(prefabs.FlagArea!, Transform.Position);
        m_flagStick = GetComponent<ClientFlagStickComponent>()!;
        SCDebug.AssertIsNotNull(m_flagStick);
        ClientBattleContext.Flags.Add(this);
        m_flagArea.Initiate(this);
        m_flagStick.Initiate();
        Minimap.FlagAdd(this);
        // A missing title prefab merely leaves the text out, whereas a missing area prefab is
        // asserted above.
        if (nameId > 0 && prefabs.FlagTitle != null)
            GroundActions.Create<GUIBattleFlagContextMenuUpdater>(prefabs.FlagTitle, Transform.Position).Initiate(this);
    }

    /// <summary>Only a capture whose progress the player saw is announced.</summary>
    public void Capture(ClientBattleSide side)
    {
        (m_flagArea.TimerProgress, ProgressSide) = (1, side);
        m_flagArea.SetCaptureSide(side);
        m_flagStick.SetSide(side);
        // A capture by the present owner refreshes ring and pole but is neither announced nor sent
        // to the minimap.
        if (side != Side)
        {
            // Any side that is not allied counts as a loss, even if the flag was neutral before.
            if (InProgress && BattleEntityUtils.IsAllySide(side))
                BattleUIEventHelper.FlagIsCaptured();
            else if (InProgress)
                BattleUIEventHelper.FlagIsLost();
            // Set before the minimap is told, because FlagChange receives only the flag and no
            // side.
            Side = side;
            Minimap.FlagChange(this);
        }
        // Cleared last, as the announcement depends on it. A progress command that is still
        // running sees false and ends.
        InProgress = false;
    }

    public void ShowAssist() => m_flagArea.ShowAssist();

    public void HideAssist() => m_flagArea.HideAssist();

    public void ShowCapture()
    {
        m_isCaptureShowing = true;
        m_flagArea.ShowCapture();
    }

    public void HideCapture()
    {
        m_isCaptureShowing = false;
        m_flagArea.HideCapture();
    }

    public void Free()
    {
        ClientBattleContext.Flags.Remove(this);
        Minimap.FlagRemove(this);
    }

    public void ForcedReset()
    {
        GroundActions.GiveBack(m_flagArea);
        // Emptied so that the flag keeps no hold on a ring it has given back; ProgressSide and
        // TimerProgress cannot be used from here on.
        m_flagArea = null!;
    }
}
