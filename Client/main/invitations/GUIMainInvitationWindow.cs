namespace com.stonecrow.vyr.client.gui.managedwindow;

/// <summary>A window on an invitation's way. It is set up once for each showing, and listens for exactly as long as that lasts, covered or not.</summary>
public abstract class GUIMainInvitationWindow<TData> : GUIMainPopup<TData>
    where TData : class
{
    protected const int TrainingTitle = 19, SkirmishTitle = 20, PairTitle = 21, EndedText = 845, NoServiceText = 1937;

    protected readonly MessageListeners m_listeners = new();

    [FromTemplate] protected UILabel m_header = null!, m_text = null!;

    private IGUIManagedWindowHandle? m_showing;

    /// <summary>A window holds one invitation: a new one closes the old one without a word.</summary>
    public IGUIManagedWindowHandle? Show(TData data)
    {
        End();
        return Push(data);
    }

    public override void OnWindowShow(IGUIManagedWindowHandle windowHandle) => m_showing = windowHandle;

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle)
    {
        m_showing = null;
        m_listeners.Clear();
    }

    protected sealed override void Fill(TData data)
    {
        if (m_activeWindowHandle!.ActivationCount == 1)
            Begin(data);
    }

    protected abstract void Begin(TData data);

    protected override void OnDestroyed() => m_listeners.Clear();

    protected void End()
    {
        if (m_showing != null)
            Close(m_showing);
    }

    protected void EndWithWarning(string text)
    {
        End();
        MainUI.Warn(text);
    }

    /// <summary>The window stays until the scene is left for the battle.</summary>
    protected void AwaitBattle(Action? onFailure = null)
    {
        m_listeners.Add<GoToBattleNotification>(battle => MainUI.Map.GoToBattle(battle, 0));
        m_listeners.Add<NoBattleServiceAvailableNotification>(_ =>
        {
            onFailure?.Invoke();
            End();
            MainUI.Fail(Texts.Get(NoServiceText));
        });
    }

    protected void AwaitPair(PublicProfile partner) => m_listeners.Add<WorldWar2x2Confirm>(_ =>
    {
        End();
        GUIMainWindowHelper.SelectMainMenu("battle");
        MainUI.Map.Panel2X2Search.Show(partner);
    });
}

/// <summary>An invitation with the other player's card and the answers to it.</summary>
public abstract class GUIMainInvitationCard<TData> : GUIMainInvitationWindow<TData>
    where TData : class
{
    [FromTemplate] protected GUIMainActionButton m_okButton = null!, m_cancelButton = null!, m_buttonIgnore = null!, m_buttonClose = null!;
    [FromTemplate] private GUIMainPlayerInfoSubShort m_playerInfo = null!;
    [FromTemplate] private UIGrid m_buttonsGrid = null!;

    protected void ShowCard(PublicProfile player, int titleId, string text, Action onOk, Action onCancel, Action? onIgnore = null)
    {
        (m_header.Text, m_text.Text) = (Texts.Get(titleId), text);
        m_playerInfo.Initiate(player, ProfileChangeState.ONLINE);
        m_okButton.Show(onOk);
        m_cancelButton.Show(onCancel);
        m_buttonClose.Show(onCancel);
        m_buttonIgnore.Show(onIgnore);
        m_buttonIgnore.SetActive(onIgnore != null);
        m_buttonsGrid.Reposition();
    }
}
