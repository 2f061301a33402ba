namespace Engine;

public enum KeyboardKind { Default = 0, Ascii = 1, NumbersAndPunctuation = 2, Url = 3, NumberPad = 4 }

/// <summary>Stands for the on-screen keyboard: a bar at the lower edge that takes the keys. One at a time.</summary>
public sealed class TypingSession
{
    TypingSession(string text) => Text = text;

    public string Text { get; set; }
    public bool IsActive => throw new NotImplementedException();
    public bool IsDone => throw new NotImplementedException();
    public bool IsCancelled => throw new NotImplementedException();

    public static TypingSession Open(string text, KeyboardKind kind = KeyboardKind.Default, bool multiline = false, bool password = false, string hint = "") => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();
}
