namespace Engine;

/// <summary>Takes what is typed while it has the keys; key queries answer false meanwhile.</summary>
internal interface ITextReceiver
{
    void Type(string text);

    /// <summary>The unfinished text of an input method; an empty one ends it.</summary>
    void Compose(string text);

    void Press(KeyCode key, bool withControl);

    /// <summary>Another one takes the keys.</summary>
    void LoseKeys();
}
