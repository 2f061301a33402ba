namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The line to write in, and to whom. What was refused is still there.</summary>
public sealed class GUIMainNewChatEnterPostPanel : SceneComponent, ILocalizable
{
    private const int MaxNickLength = 10, SendText = 666;

    [FromTemplate] private UITextField m_inputPost = null!;
    [FromTemplate] private UILabel m_labelNickname = null!, m_labelCaption = null!;
    [FromTemplate] private SceneObject m_removeReceiverButton = null!;
    private GUIMainNewChatTab m_chatTab = null!;
    private PublicProfile? m_profileReceiver;

    public void Show(GUIMainNewChatTab tab)
    {
        m_chatTab = tab;
        var limits = ClientContext.ChatData!.Limitations!;
        m_inputPost.CharacterLimit = tab is GUIMainNewChatSupportTab ? limits.SupportMessageLength : limits.MessageLength;
        m_inputPost.Value = "";
        SetReceiver(null);
        SceneObject.SetActive(true);
    }

    /// <summary>The next post names him.</summary>
    public void SetReceiver(PublicProfile? profile)
    {
        m_profileReceiver = profile;
        m_removeReceiverButton.SetActive(profile != null);
        string name = profile?.Name ?? "";
        m_labelNickname.Text = TextMarkup.Escape(name.Length > MaxNickLength ? name[..(MaxNickLength - 3)] + "..." : name);
        if (profile != null)
            m_inputPost.IsSelected = true;
    }

    /// <summary>Called by the name beside the line.</summary>
    public void RemoveReceiver() => SetReceiver(null);

    /// <summary>Called by the button and the Enter key.</summary>
    public void MessageSend()
    {
        string text = m_inputPost.Value.ReplaceLineEndings("").Trim();
        if (text.Length > 0)
            (m_chatTab as ICanWriteMessages)?.TryToSendMessage(text, m_profileReceiver, OnSent);
        m_inputPost.IsSelected = true;
    }

    public void OnLocalizationChange() => m_labelCaption.Text = Texts.Get(SendText);

    protected override void OnCreated() => OnLocalizationChange();

    private void OnSent()
    {
        m_inputPost.Value = "";
        SetReceiver(null);
    }
}
