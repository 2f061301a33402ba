namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The line to write in. In the channels of many, the next post has to wait a little.</summary>
public sealed class ModifyNewChatEnterPostWindow : SceneComponent
{
    private const string TooSoonText = "聊天冷却中", EmptyText = "请输入字符串", SendLaterText = "发送({0})秒";

    [FromTemplate] private UITextField m_inputPost = null!;
    [FromTemplate] private SceneObject m_send = null!, m_pause = null!;
    [FromTemplate] private UILabel m_sub_label = null!;
    private ModifyNewChatTabBase m_chatTab = null!;

    private bool IsRecodeType => m_chatTab.GetTabType is ModifyNewChatTab.General or ModifyNewChatTab.Fraction;

    private float SecondsLeft => IsRecodeType ? ChatHelper.GetLeftTime(m_chatTab.GetTabType) : 0;

    public void Show(ModifyNewChatTabBase tab)
    {
        m_chatTab = tab;
        m_inputPost.CharacterLimit = ClientContext.ChatData!.Limitations!.MessageLength;
        m_inputPost.Value = "";
        SceneObject.SetActive(true);
    }

    public void BeginTyping() => m_inputPost.IsSelected = true;

    /// <summary>Called by the button and the Enter key. What is refused stays in the line.</summary>
    public void MessageSend()
    {
        GUIMainModifyNewChatWindow.Track(CustomEvent.panel_msg_send_click, m_chatTab.GetTabType.ToString());
        string text = m_inputPost.Value.ReplaceLineEndings("").Replace("¤", "").Trim();
        if (SecondsLeft > 0)
            MainUI.Say(FixedTexts.Get(TooSoonText));
        else if (text.Length == 0)
            MainUI.Say(FixedTexts.Get(EmptyText));
        else
            (m_chatTab as ICanWriteMessages)?.TryToSendMessage(text, null, OnSent);
        BeginTyping();
    }

    /// <summary>Called by the button with the microphone.</summary>
    public void ClickVoiceToText() => SayNotOpen();

    /// <summary>Called by the button with the face.</summary>
    public void ClickBq() => SayNotOpen();

    protected override void OnCreated() => PointerListener.Of(m_inputPost.SceneObject).Click =
        _ => GUIMainModifyNewChatWindow.Track(CustomEvent.panel_msg_input_click, m_chatTab.GetTabType.ToString());

    protected override void OnUpdate()
    {
        float seconds = SecondsLeft;
        m_send.SetActive(seconds <= 0);
        m_pause.SetActive(seconds > 0);
        if (seconds > 0)
            m_sub_label.Text = FixedTexts.Format(SendLaterText, (int)seconds);
    }

    private static void SayNotOpen() => MainUI.Say(FixedTexts.Get("该功能暂未开放"));

    private void OnSent()
    {
        m_inputPost.Value = "";
        if (IsRecodeType)
            ChatHelper.AddChatType(m_chatTab.GetTabType);
    }
}

/// <summary>The pause after a post, for each tab by itself.</summary>
public static class ChatHelper
{
    private const float chatInter = 10;

    private static readonly Dictionary<ModifyNewChatTab, float> chat_tab_list = [];

    /// <summary>Not above 0 when it is over.</summary>
    public static float GetLeftTime(ModifyNewChatTab tab) => chat_tab_list.TryGetValue(tab, out float end) ? end - Clock.RealTime : 0;

    public static void AddChatType(ModifyNewChatTab tab) => chat_tab_list[tab] = Clock.RealTime + chatInter;
}
