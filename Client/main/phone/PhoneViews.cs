/*
 * Lets the player enter a phone number, ask for a code and confirm with it, from a popup window, a
 * panel of the settings or a page of the activity centre. All three hold a PhoneForm, which checks
 * the input, sends the requests through Module and hears the outcome through EventManager while it
 * is enabled. GetBindCode starts the pause before the next code can be asked for. FinshBindCode
 * calls Finished, which the window and the panel set to close themselves. PhoneReward takes no
 * part in this and only fills in a picture and the reward.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>A number, its code and their buttons: what all three ways to bind a phone have in common. Each counts its own pause between two codes.</summary>
public class PhoneForm : SceneComponent
{
    private const int ConfirmBindingText = 30056;
    private const int ConfirmChangeText = 30057;
    private const int NumberMissingText = 30058;
    private const int CodeMissingText = 30059;
    private const int interval = 60;
    private const string ChangeTitle = "更换确认", BindTitle = "绑定确认", GetCodeText = "获取验证码";

    /// <summary>
    /// Goes to the server with the number, and also chooses the texts of the question and the look
    /// of the countdown.
    /// </summary>
    [FromTemplate] private bool m_isChange;
    [FromTemplate] private UITextField m_phone_input = null!;
    [FromTemplate] private UITextField m_code_input = null!;
    [FromTemplate] private UIButton m_get_code_btn = null!;
    [FromTemplate] private UILabel m_code = null!;
    [FromTemplate] private SceneObject m_cold_sp = null!;

    /// <summary>
    /// Minus infinity stays so when the interval is added, so no pause is left before the first
    /// code.
    /// </summary>
    private float lasttime = float.NegativeInfinity;
    /// <summary>
    /// SecondsLeft is never below 0, so -1 makes the first OnUpdate draw the button.
    /// </summary>
    private int m_shownSeconds = -1;

    /// <summary>The server has taken the code.</summary>
    public Action? Finished { get; set; }

    /// <summary>
    /// Rounded up, so the button is free only when the whole pause is over: a code at time 100
    /// leaves 60 at 100.5, 1 at 159.5 and 0 from 160 on.
    /// </summary>
    private int SecondsLeft => (int)MathF.Ceiling(MathF.Max(0, lasttime + interval - Clock.Time));

    public void Clear() => m_phone_input.Value = m_code_input.Value = "";

    /// <summary>
    /// The number is checked first, so an empty field brings its message even during the pause. The
    /// pause itself begins in GoCold, when the event arrives, and not with the request.
    /// </summary>
    public void GetCheckCode()
    {
        if (IsFilled(m_phone_input, NumberMissingText) && SecondsLeft == 0)
            Module.BindPhone(m_phone_input.Value, m_isChange);
    }

    /// <summary>
    /// The check stops at the first empty field, so one message is shown at a time. The question
    /// names the number, but only the code is sent, and it is read from the field when the callback
    /// runs.
    /// </summary>
    public void BindPhone()
    {
        if (!IsFilled(m_phone_input, NumberMissingText) || !IsFilled(m_code_input, CodeMissingText))
            return;
        ClientMainContext.Screen!.GUICommonDialog.Show(
            FixedTexts.Get(m_isChange ? ChangeTitle : BindTitle),
            string.Format(Texts.Get(m_isChange ? ConfirmChangeText : ConfirmBindingText), m_phone_input.Value),
            () => Module.VERIFY_PHONE(m_code_input.Value));
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.GetBindCode, GoCold);
        EventManager.AddListener(EventID.FinshBindCode, Finish);
    }

    /// <summary>
    /// Mirrors OnEnabled: a disabled form hears neither event. A pause that has begun still runs
    /// out, as it is reckoned from lasttime.
    /// </summary>
    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.GetBindCode, GoCold);
        EventManager.SafeRemoveListener(EventID.FinshBindCode, Finish);
    }

    protected override void OnUpdate()
    {
        // The label and the button are touched only when the whole second changes, not in every
        // frame.
        if (SecondsLeft == m_shownSeconds)
            return;
        m_shownSeconds = SecondsLeft;
        var isCold = m_shownSeconds > 0;
        m_code.Text = isCold ? m_shownSeconds + (m_isChange ? "S" : "") : FixedTexts.Get(GetCodeText);
        m_get_code_btn.IsEnabled = !isCold;
        m_cold_sp.SetActive(isCold);
    }

    /// <summary>
    /// Also tells the player what is missing, so call it only where a message is wanted. Spaces
    /// count as filled.
    /// </summary>
    private static bool IsFilled(UITextField input, int textIfNot)
    {
        if (input.Value == "")
            FloatingMessage.Show(Texts.Get(textIfNot));
        return input.Value != "";
    }

    private void GoCold(Dictionary<string, object?>? args) => lasttime = Clock.Time;

    private void Finish(Dictionary<string, object?>? args)
    {
        if (Finished == null)
            return;
        // Ends the pause before the owner closes the form, so a code can be asked for at once when
        // it is next opened.
        lasttime = float.NegativeInfinity;
        Finished();
    }
}

/// <summary>The troops of the player's faction, and what the first binding brings.</summary>
public class PhoneReward : SceneComponent
{
    [FromTemplate] private UITexture m_left_person = null!;
    [FromTemplate] private UISprite m_ico = null!;
    [FromTemplate] private UILabel m_count = null!;

    public void Show()
    {
        var portrait = ClientContext.ActiveProfile?.Fraction.Id == Fraction.CONFEDERATION_ID ? "blue_ren.png" : "red_ren.png";
        ResourceMgr.Instance.LoadAssetAsync("Design/Interface/UITexture/BattleResult/" + portrait, picture => m_left_person.MainTexture = picture as Texture2D);
        // The setting must read product:count with a whole number first: "12:50" shows the icon of
        // product 12 and the text 50, while "12" or "a:50" leaves icon and label as they were.
        if (ConfigManager.GetGlobalConfigByID(BindPhoneUtils.bind_phone_id.ToString())?.param.Split(':') is [var product, var count] && int.TryParse(product, out var id))
            (m_ico.SpriteName, m_count.Text) = (BackpackUtil.GetProductIcon(id), count);
    }
}

/// <summary>
/// Passes itself as the data of the popup, so Fill ignores its argument and draws only the reward.
/// </summary>
public class GUIMainBindPhoneWindow : GUIPopupWindow<GUIMainBindPhoneWindow>
{
    [FromTemplate] private PhoneForm m_form = null!;
    [FromTemplate] private PhoneReward m_reward = null!;

    public void Show()
    {
        Push(this);
        m_form.Finished = ClickClose;
        m_form.Clear();
        BindPhoneUtils.RemoveRedId(BindPhoneUtils.WEEKLY_BIND_PHONE);
    }

    public void ClickClose() => CloseActive();

    protected override void Fill(GUIMainBindPhoneWindow data) => m_reward.Show();
}

/// <summary>A panel of the settings.</summary>
public class GUIMainChangePhoneWindow : SceneComponent
{
    [FromTemplate] private PhoneForm m_form = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        m_form.Finished = Hide;
        m_form.Clear();
    }

    public void Hide() => SceneObject.SetActive(false);
}

/// <summary>A page of the activity centre, which hides its tab once a number is bound.</summary>
public class ActivityBindPhone : SceneComponent
{
    [FromTemplate] private PhoneForm m_form = null!;
    [FromTemplate] private PhoneReward m_reward = null!;

    public bool ActiveSelf => SceneObject.ActiveSelf;

    public void Show() => SceneObject.SetActive(true);

    protected override void OnEnabled()
    {
        // Done at each enabling, so the mark goes and old input is emptied whichever way the page
        // came up.
        BindPhoneUtils.RemoveRedId(BindPhoneUtils.DAILY_BIND_PHONE);
        m_form.Clear();
        m_reward.Show();
    }
}
