namespace Engine;

public enum KeyboardKind { Default = 0, Ascii = 1, NumbersAndPunctuation = 2, Url = 3, NumberPad = 4 }

/// <summary>Stands for the on-screen keyboard: a bar at the lower edge that takes the keys until Enter or Escape. One at a time.</summary>
public sealed class TypingSession
{
    const string Bar = """
        view typing depth=100000
          sprite back image=panel mode=sliced size=760x56 anchor=bottom to=screen pos=0,44 hit
            input field image=input mode=sliced stretch=8,8,8,8
        """;

    // So far out nothing is drawn or hit.
    const float OutOfSight = 9000;

    readonly SceneObject view;
    readonly UITextField input;

    TypingSession(SceneObject view)
    {
        this.view = view;
        input = view.GetComponentInChildren<UITextField>()!;
    }

    /// <summary>May be read and written in every frame, and read when all is over.</summary>
    public string Text
    {
        get => input.Value;
        set
        {
            if (input.Value != value)
                input.Value = value;
        }
    }

    public bool IsActive => input.IsSelected;
    public bool IsDone { get; private set; }
    public bool IsCancelled => !IsDone && !IsActive;

    /// <summary>An open session is cancelled.</summary>
    /// <param name="isSeen">Otherwise the caller shows what is typed.</param>
    public static TypingSession Open(
        string text, KeyboardKind kind = KeyboardKind.Default, bool multiline = false, bool password = false, string hint = "", bool isSeen = true)
    {
        SceneObject view = SceneObject.Clone(EngineHost.Current.TemplateSystem.Read(Bar), UIRoot.Main != null ? UIRoot.Main.Transform : null, false);
        if (!isSeen)
            view.Transform.LocalPosition = new(0, 0, OutOfSight);
        var session = new TypingSession(view);
        session.Begin(text, kind, multiline, password, hint);
        return session;
    }

    /// <summary>Without an answer: it counts as cancelled.</summary>
    public void Close() => input.IsSelected = false;

    void Begin(string text, KeyboardKind kind, bool multiline, bool password, string hint)
    {
        (input.KeyboardKind, input.IsMultiline, input.IsPassword, input.DefaultText) = (kind, multiline, password, hint);
        input.Value = text;
        input.Submitted = () => IsDone = true;
        input.Left = () => SceneObject.Destroy(view);
        input.IsSelected = true;
    }
}
