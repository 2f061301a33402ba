namespace com.stonecrow.vyr.scenes.main;

/// <summary>What the popups of the main screen do all the time: tell the player something, and ask the server.</summary>
public static class MainUI
{
    public const MessageWaiterOptions OptionalWithRing = MessageWaiterOptions.ShowWaitingWindow | MessageWaiterOptions.NotMandatoryMessage;

    public static MainScreen Screen => ClientMainContext.Screen;

    public static GUIMainStrategicMapWindow Map => Screen.GUIDispatcher.StrategicMapWindow;

    public static Profile Player => ClientContext.ActiveProfile!.Profile;

    /// <summary>Players choose their names: what looks like a colour or an icon there is shown as it stands.</summary>
    public static string NameOf(PublicProfile player) => TextMarkup.Escape(player.Name ?? "");

    public static string NameOf(PublicClan? clan, string none = "") => TextMarkup.Escape(clan?.Name ?? none);

    public static void Caption(params ReadOnlySpan<(UILabel Label, int TextId)> captions)
    {
        foreach (var (label, textId) in captions)
            label.Text = Texts.Get(textId);
    }

    /// <summary>A line that floats by. It has room for one only.</summary>
    public static void Say(string text) => Screen.CommonMessageWindow.ShowMessage(text.ReplaceLineEndings(" "));

    public static void Say(int textId) => Screen.CommonMessageWindow.ShowMessage(textId);

    public static void Hint(string text) => Screen.GUIHint.Show(text);

    public static void Warn(string text) => Screen.DialogWindow.ShowMessage(text, FeedbackNotificatorHelper.VibroWarning);

    public static void Fail(string text) => Screen.DialogWindow.ShowMessage(text, FeedbackNotificatorHelper.VibroError);

    /// <summary>Goes on only after a yes.</summary>
    public static void Confirm(string question, Action onYes) =>
        Screen.DialogWindow.Show(question, GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                onYes();
        });

    public static void Send(Message message) => ClientMainContext.Network.SendMessageAsync(message);

    /// <summary>Asks as soon as no other answer is awaited.</summary>
    public static void Ask<TAnswer>(Message request, MessageWaiterOptions options, Action<TAnswer> onAnswer, Action? onFailure = null)
        where TAnswer : Message, new() =>
        Screen.Requests.Add(Screen, () => AskNow(request, options, onAnswer, onFailure));

    /// <summary>The same for whoever no longer wants to know once he is hidden, neither before the request nor after it.</summary>
    public static void AskWhenFree<TAnswer>(SceneComponent owner, Message request, Action<TAnswer> onAnswer, Action? onFailure = null)
        where TAnswer : Message, new() =>
        Screen.Requests.Add(owner, () => AskNow<TAnswer>(request, OptionalWithRing, answer =>
        {
            if (RequestQueue.IsWanted(owner))
                onAnswer(answer);
        }, onFailure));

    /// <summary>Goes on only when all that a battle needs is on this machine; else the cache has told the player why.</summary>
    public static void WithBundles(Action action) =>
        Screen.AssetBundlesCacheManager.EnsureCacheStuffingWithMsgWindow(EnsureCacheStuffingOptions.Default, result =>
        {
            if (result is AssetBundlesCachingResult.AlreadyCached or AssetBundlesCachingResult.LoadSuccess)
                action();
        });

    public static int SecondsUntil(DateTime time) => (int)(time - Utils.ServerDateTimeNow).TotalSeconds;

    private static void AskNow<TAnswer>(Message request, MessageWaiterOptions options, Action<TAnswer> onAnswer, Action? onFailure)
        where TAnswer : Message, new() =>
        Screen.MessageWaiter.AddWaiter(request, new TAnswer().Type, options, answer => onAnswer((TAnswer)answer), onFailure);
}
