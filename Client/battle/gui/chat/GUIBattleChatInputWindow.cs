/*
 * Runs the chat's input window as a small state machine: typing, recording, waiting for
 * recognition and recognised. Show stores the callback, opens the window and enters typing or
 * recording. StopRecording uploads the sound, OnUploaded asks for its text and OnRecognised passes
 * the result to Complete. Confirm sends the typed or recognised text through SDKCtrl, and Deliver
 * then hides the window and calls the callback. LeaveVoice takes back the listeners and the voice
 * mode, both on closing and before each new start.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>A line for the team or for all: typed, or spoken and turned into text by the voice service.</summary>
public class GUIBattleChatInputWindow : GUIBattleChatPopup
{
    public enum State { InEdt, InVoice, InSpeech, SpeechComplete }

    private const int SecondsLeftText = 300102, StopText = 300103, SendText = 300104, RecognisingText = 300105;
    private const int RecordingSeconds = 10, TimeoutMilliseconds = 6000, RecognisedCode = 15;

    /// <summary>The audience chosen last, in any battle that left a choice.</summary>
    private static ChatStyle m_styleIdx;

    [FromTemplate] private UITextField m_input = null!;
    [FromTemplate] private UIButton m_okBtn = null!;
    [FromTemplate] private UIButton m_closeBtn = null!;
    [FromTemplate] private UIButton m_voiceBtn = null!;
    [FromTemplate] private UILabel m_okLabel = null!;

    /// <summary>Team and all.</summary>
    [FromTemplate] private UIToggle[] m_tabBtn = [];
    [FromTemplate] private SceneObject m_edt = null!;
    [FromTemplate] private SceneObject m_voice = null!;
    [FromTemplate] private UILabel m_voice_text = null!;
    [FromTemplate] private UIProgressBar m_slider_time = null!;

    /// <summary>
    /// Set by Show and cleared when the window is disabled, so a text that arrives after closing is
    /// delivered to nobody.
    /// </summary>
    private Action<string, ChatStyle>? m_callback;
    private State m_state;
    private float m_voice_time;

    /// <summary>
    /// The battle type is tested first, so the alliance isn't read in MATCHING_CHAOS. An alliance
    /// of one side counts as no team.
    /// </summary>
    private static bool HasTeam => Hud.Battle.BattleType != BattleTypes.MATCHING_CHAOS && Hud.OwnSide.Alliance.Sides.Count > 1;

    private ChatStyle Audience => m_tabBtn[(int)ChatStyle.All].Value ? ChatStyle.All : ChatStyle.Team;

    public static GUIBattleChatInputWindow Provide(GUIBattleChatInputWindow? existing, SceneObject template) =>
        existing != null ? existing : LoomTools.AddChild(Hud.GUI2D.SceneObject, template)!.GetComponent<GUIBattleChatInputWindow>()!;

    public void Show(Action<string, ChatStyle> callback, bool inVoice)
    {
        m_callback = callback;
        Open();
        // The tabs are indexed by ChatStyle value, so the array must keep that order. Without a
        // team, All is selected and the Team tab is hidden.
        m_tabBtn[(int)(HasTeam ? m_styleIdx : ChatStyle.All)].Value = true;
        m_tabBtn[(int)ChatStyle.Team].SceneObject.SetActive(HasTeam);
        m_voiceBtn.SceneObject.SetActive(VoiceSDK.Enable);
        Show(inVoice);
    }

    public void Show(bool inVoice)
    {
        // The voice button can start this again while an earlier recording or its result is still
        // present. Leaving voice first keeps the listeners from being registered twice.
        LeaveVoice();
        Enter(inVoice ? State.InVoice : State.InEdt);
        m_input.Value = "";
        m_input.IsSelected = !inVoice;
        if (!inVoice)
            return;
        m_voice_time = RecordingSeconds;
        VoiceSDK.AddMessageListener(null, OnUploaded, null, null);
        VoiceSDK.AddSpeechToTextListener(OnRecognised);
        // Stays in force until Complete or LeaveVoice returns to RealTime.
        VoiceSDK.SetMode(VoiceMode.Messages);
        VoiceSDK.ApplyMessageKey(TimeoutMilliseconds);
        VoiceSDK.StartRecord();
    }

    public override void Hide()
    {
        // Refused while recognition runs, for a tap beside the window as for any other caller.
        // Complete moves the state on and makes closing possible again.
        if (m_state != State.InSpeech)
            base.Hide();
    }

    protected override void OnCreated()
    {
        m_okBtn.Clicked = m_input.Submitted = Confirm;
        m_closeBtn.Clicked = Hide;
        m_voiceBtn.Clicked = () => Show(true);
        m_tabBtn[(int)ChatStyle.All].Changed = () =>
        {
            // Without a team All is forced, and that must not overwrite the audience the player
            // chose earlier.
            if (HasTeam)
                m_styleIdx = Audience;
        };
    }

    protected override void OnUpdate()
    {
        if (m_state != State.InVoice)
            return;
        m_voice_time -= Clock.RealDelta;
        // Falls from 1 to 0: with 2.4 seconds left the bar stands at 0.24 and the label, rounded
        // up, says 3.
        m_slider_time.Value = m_voice_time / RecordingSeconds;
        m_voice_text.Text = Texts.Format(SecondsLeftText, (int)MathF.Ceiling(m_voice_time));
        if (m_voice_time <= 0)
            StopRecording();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        m_callback = null;
        LeaveVoice();
    }

    private void Enter(State state)
    {
        m_state = state;
        m_edt.SetActive(state == State.InEdt);
        m_voice.SetActive(state != State.InEdt);
        m_slider_time.SceneObject.SetActive(state == State.InVoice);
        m_okBtn.IsEnabled = m_closeBtn.IsEnabled = state != State.InSpeech;
        m_okLabel.Text = Texts.Get(state == State.InVoice ? StopText : SendText);
    }

    /// <summary>
    /// While recording, the button only stops it; a second press after recognition sends the text.
    /// The player can thus read a spoken line before it goes out.
    /// </summary>
    private void Confirm()
    {
        if (m_state == State.InVoice)
            StopRecording();
        else
            SDKCtrl.Instance!.GetMsgFormDunmere(m_state == State.InEdt ? m_input.Value : m_voice_text.Text, Deliver, Hud.GUI2D.common_message.ShowMessage);
    }

    private void Deliver(string text)
    {
        // Copied before Hide, because disabling the window clears m_callback.
        Action<string, ChatStyle>? callback = m_callback;
        Hide();
        callback?.Invoke(text, Audience);
    }

    private void StopRecording()
    {
        Enter(State.InSpeech);
        m_voice_text.Text = Texts.Get(RecognisingText);
        // A result other than 0 from either call ends the attempt with an empty text, and a failed
        // stop skips the upload. Otherwise the work goes on in OnUploaded.
        if (VoiceSDK.StopRecord() != 0 || VoiceSDK.UploadRecord(TimeoutMilliseconds) != 0)
            Complete("");
    }

    private void OnUploaded(int result, string path, string fileId)
    {
        if (result != VoiceSDK.UploadedCode || VoiceSDK.SpeechToText(fileId, 0, TimeoutMilliseconds) != 0)
            Complete("");
    }

    private void OnRecognised(int result, string fileId, string text) => Complete(result == RecognisedCode ? text : "");

    /// <summary>
    /// Every outcome of recognition, failure included, must end here: InSpeech disables both
    /// buttons and blocks Hide, so the window would otherwise stay stuck.
    /// </summary>
    private void Complete(string text)
    {
        Enter(State.SpeechComplete);
        m_voice_text.Text = text;
        VoiceSDK.SetMode(VoiceMode.RealTime);
    }

    /// <summary>
    /// InEdt means that no listeners are registered, so calling this again does nothing. The
    /// recording is stopped only in InVoice, since StopRecording has already done so for the later
    /// states.
    /// </summary>
    private void LeaveVoice()
    {
        if (m_state == State.InEdt)
            return;
        if (m_state == State.InVoice)
            VoiceSDK.StopRecord();
        m_state = State.InEdt;
        VoiceSDK.RemoveMessageListener(null, OnUploaded, null, null);
        VoiceSDK.RemoveSpeechToTextListener(OnRecognised);
        VoiceSDK.SetMode(VoiceMode.RealTime);
    }
}
