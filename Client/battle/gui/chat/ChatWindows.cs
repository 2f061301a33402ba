/*
 * Provides the chat's menu windows and the entries in them. GUIBattleChatPopup locks the hotkeys
 * in Open and frees them in OnDisabled, so they are released however the window is switched off. A
 * tap on an entry hides both menus and then runs its Act, which sends a ready message, opens
 * another window or starts placing a marker. A categorised message takes two steps: one entry
 * passes a pattern id to the category window, which hands it to the buttons that send it with
 * their own subject.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A window of the chat: it holds the hotkeys while it is open, and a tap beside it closes it.</summary>
public abstract class GUIBattleChatPopup : SceneComponent
{
    /// <summary>
    /// Null until the first Open. It is kept so that OnDisabled unlocks the very locker that was
    /// locked, and does nothing for a window that was never opened.
    /// </summary>
    private Locker? m_hotkeys;

    public virtual void Hide() => SceneObject.SetActive(false);

    public void OnClick() => Hide();

    protected void Open()
    {
        SceneObject.SetActive(true);
        m_hotkeys = Hud.Dispatcher.HotkeyLocker;
        m_hotkeys.Lock(this);
    }

    protected override void OnDisabled() => m_hotkeys?.Unlock(this);
}

public class GUIBattleChatButton : SceneComponent
{
    public void OnClick()
    {
        if (!LuaManager.Instance.AllowSpeak)
            return;
        Hud.GUI2D.ChatWindow.Show();
        GUIBattleWeakTutorialTips.CloseChatTips();
    }
}

/// <summary>The menu of ready messages.</summary>
public class GUIBattleChatWindow : GUIBattleChatPopup
{
    public void Show()
    {
        // Clears a selected building first, so that the layout activated below no longer follows
        // from it. Other selections stay.
        if (Hud.Selection.SelectionType == UnitSelectionType.Building)
            Hud.Selection.ClearSelection();
        Open();
        Hud.Dispatcher.ActivateLayoutBySelection();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntHint);
    }
}

/// <summary>The subjects that complete a message.</summary>
public class GUIBattleChatCategoryWindow : GUIBattleChatPopup
{
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private GUIBattleChatButtonSendCategorizedMessage[] m_buttons = [];

    public void Show(int titleId, int patternId)
    {
        Open();
        m_label.Text = Texts.Get(titleId);
        foreach (GUIBattleChatButtonSendCategorizedMessage button in m_buttons)
            button.Initiate(patternId);
        Hud.Dispatcher.ActivateLayoutBySelection();
    }
}

/// <summary>An entry of the chat's menus; a tap closes them.</summary>
public abstract class GUIBattleChatMenuButton : SceneComponent
{
    /// <summary>
    /// Id of the label's text. Entries that send a message also use it, either as the whole message
    /// or as the subject put into a pattern.
    /// </summary>
    [FromTemplate] protected int m_stringId;
    [FromTemplate(Optional = true)] private UILabel? m_label;

    public void OnClick()
    {
        // The menus must close before Act, because Act may open one of them again: hiding
        // afterwards would close the category window as soon as it was shown.
        Hud.GUI2D.ChatWindow.Hide();
        Hud.GUI2D.ChatCategoryWindow.Hide();
        Act();
    }

    protected static void Send(int stringId, int substringId)
    {
        AICommandHelper.SendChatMessage(stringId, substringId);
        Hud.Play(AudioFile.BattleGUI.ItemBattleChatSending);
    }

    protected abstract void Act();

    protected override void OnCreated()
    {
        // With an id of 0 or less, the label keeps the text it has in the template.
        if (m_stringId > 0 && m_label != null)
            m_label.Text = Texts.Get(m_stringId);
    }
}

public class GUIBattleChatButtonSendMessage : GUIBattleChatMenuButton
{
    /// <summary>
    /// The second id is 0 because a complete message has no subject to fill in.
    /// </summary>
    protected override void Act() => Send(m_stringId, 0);
}

public class GUIBattleChatButtonCategoryWindowOpen : GUIBattleChatMenuButton
{
    [FromTemplate] private int m_categoryStringId, m_allyStringId;

    protected override void Act() => Hud.GUI2D.ChatCategoryWindow.Show(m_categoryStringId, m_allyStringId);
}

public class GUIBattleChatButtonSendCategorizedMessage : GUIBattleChatMenuButton
{
    /// <summary>
    /// The pattern, set by the category window before each showing. This button's own m_stringId is
    /// the subject that replaces {0} in it.
    /// </summary>
    private int m_allyStringId;

    public void Initiate(int patternId) => m_allyStringId = patternId;

    protected override void Act() => Send(m_allyStringId, m_stringId);
}

public class GUIBattleChatButtonSendMarker : GUIBattleChatMenuButton
{
    [FromTemplate] private int m_allyStringId;

    /// <summary>
    /// Nothing is sent here; the marker layout gets the text id to go with the place.
    /// </summary>
    protected override void Act() => Hud.Layouts.ChatMarkerSet.Activate(m_allyStringId);
}

public class GUIBattleChatButtonShowHistory : GUIBattleChatMenuButton
{
    protected override void Act() => Hud.GUI2D.ChatHistory.Show();
}

/// <summary>Opens the window in which a line is typed or spoken. Without a voice service the button for speaking is hidden.</summary>
public class GUIBattleChatButtonSendText : GUIBattleChatMenuButton
{
    [FromTemplate] private SceneObject m_inputWindowPrefab = null!;
    [FromTemplate] private bool m_inVoice;

    /// <summary>Brackets would be markup to those who read it.</summary>
    public static string WithoutBrackets(string text) => text.Replace('[', '|').Replace(']', '|');

    public void HideInputWindow()
    {
        // Has no effect while speech is being recognised, since the window refuses to hide in that
        // state.
        if (Hud.GUI2D.ChatInputWindow.IsAlive(out var window))
            window.Hide();
    }

    protected override void OnFirstUpdate() => SceneObject.SetActive(!m_inVoice || VoiceSDK.Enable);

    protected override void Act()
    {
        // Provide reuses the window kept in GUI2D if there is one, so the typing and the speaking
        // entry share it.
        Hud.GUI2D.ChatInputWindow = GUIBattleChatInputWindow.Provide(Hud.GUI2D.ChatInputWindow, m_inputWindowPrefab);
        Hud.GUI2D.ChatInputWindow.Show(Send, m_inVoice);
    }

    private void Send(string text, ChatStyle style)
    {
        // The window also delivers an empty text, for example after failed recognition; it is
        // dropped without a sound.
        if (text == "")
            return;
        Hud.Play(AudioFile.BattleGUI.ItemBattleChatSending);
        // A watcher's line goes out as Ob under the observer's name, addressed to OwnSide. The
        // audience chosen in the window is ignored, and no event is tracked.
        if (Hud.IsWatching)
        {
            AICommandHelper.SendChatMessage(WithoutBrackets(text), ClientBattleContext.ObSide?.Name ?? "", Hud.OwnSide.Id, ChatStyle.Ob);
            return;
        }
        AICommandHelper.SendChatMessage(WithoutBrackets(text), style);
        // The style is tracked counting from one, so the value 0 is reported as "1".
        LuaHelper.TrackCustomEventFlow(m_inVoice ? "battlesound" : "battleinput", $"{(int)style + 1}", $"{ClientBattleContext.BattleId}",
            $"{{\"extstr1\":{Hud.Battle.BattleType},\"extstr2\":{Hud.OwnSide.Fraction.Id}}}");
    }
}
