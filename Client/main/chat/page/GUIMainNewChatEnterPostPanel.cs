namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>Where the player writes to the open channel, and to whom. What was refused can be sent again.</summary>
public abstract class GUIMainNewChatEnterPost : SceneComponent, ILocalizable
{
    [FromTemplate] private UILabel m_labelCaption = null!;
    private GUIMainNewChatTab m_chatTab = null!;

    protected PublicProfile? Receiver { get; set; }

    /// <summary>Knows which letters are allowed, and how many.</summary>
    protected abstract UITextField Input { get; }

    protected abstract int CaptionText { get; }

    public void Show(GUIMainNewChatTab tab)
    {
        m_chatTab = tab;
        var limits = ClientContext.ChatData!.Limitations!;
        Input.CharacterLimit = tab is GUIMainNewChatSupportTab ? limits.SupportMessageLength : limits.MessageLength;
        Input.Value = "";
        SetReceiver(null);
        SceneObject.SetActive(true);
    }

    /// <summary>The next post names him.</summary>
    public abstract void SetReceiver(PublicProfile? profile);

    public abstract void BeginTyping();

    public void OnLocalizationChange() => m_labelCaption.Text = Texts.Get(CaptionText);

    protected override void OnCreated() => OnLocalizationChange();

    protected void Send(string text, PublicProfile? receiver)
    {
        string line = text.ReplaceLineEndings("").Trim();
        if (line.Length > 0)
            (m_chatTab as ICanWriteMessages)?.TryToSendMessage(line, receiver, OnSent);
    }

    private void OnSent()
    {
        Input.Value = "";
        SetReceiver(null);
    }
}

/// <summary>A line with its button.</summary>
public sealed class GUIMainNewChatEnterPostPanel : GUIMainNewChatEnterPost
{
    private const int MaxNickLength = 10, SendText = 666;

    [FromTemplate] private UITextField m_inputPost = null!;
    [FromTemplate] private UILabel m_labelNickname = null!;
    [FromTemplate] private SceneObject m_removeReceiverButton = null!;

    protected override UITextField Input => m_inputPost;

    protected override int CaptionText => SendText;

    public override void SetReceiver(PublicProfile? profile)
    {
        Receiver = profile;
        m_removeReceiverButton.SetActive(profile != null);
        string name = profile?.Name ?? "";
        m_labelNickname.Text = TextMarkup.Escape(name.Length > MaxNickLength ? name[..(MaxNickLength - 3)] + "..." : name);
        if (profile != null)
            BeginTyping();
    }

    public override void BeginTyping() => m_inputPost.IsSelected = true;

    /// <summary>Called by the name beside the line.</summary>
    public void RemoveReceiver() => SetReceiver(null);

    /// <summary>Called by the button and the Enter key.</summary>
    public void MessageSend()
    {
        Send(m_inputPost.Value, Receiver);
        BeginTyping();
    }
}

/// <summary>For devices without keys: a button that opens their on-screen keyboard. To answer somebody, the text begins with his name.</summary>
public sealed class GUIMainNewChatMobileEnterPost : GUIMainNewChatEnterPost
{
    private const int WriteText = 678;
    private const char NameEnd = ',';

    [FromTemplate] private UITextField m_validator = null!;
    private TypingSession? m_keyboard;

    protected override UITextField Input => m_validator;

    protected override int CaptionText => WriteText;

    public override void SetReceiver(PublicProfile? profile)
    {
        if (m_keyboard != null)
            return;
        Receiver = profile;
        if (profile != null)
            ShowKeyboard(profile.Name + NameEnd);
    }

    /// <summary>Called by its button. Begins with what was refused before.</summary>
    public override void BeginTyping() => ShowKeyboard(m_validator.Value);

    protected override void OnUpdate()
    {
        if (m_keyboard == null)
            return;
        m_keyboard.Text = m_validator.Validate(m_keyboard.Text);
        if (m_keyboard.IsActive)
            return;
        var keyboard = m_keyboard;
        m_keyboard = null;
        if (keyboard.IsDone)
            Submit(keyboard.Text);
        else
            Receiver = null;
    }

    protected override void OnDisabled()
    {
        m_keyboard?.Close();
        m_keyboard = null;
    }

    private void ShowKeyboard(string text) => m_keyboard ??= TypingSession.Open(text);

    /// <summary>Without the name it is for everybody.</summary>
    private void Submit(string text)
    {
        m_validator.Value = text;
        string address = Receiver?.Name + NameEnd;
        if (Receiver != null && text.StartsWith(address, StringComparison.Ordinal))
            Send(text[address.Length..], Receiver);
        else
            Send(text, null);
    }
}
