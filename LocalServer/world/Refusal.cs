namespace LocalServer;

/// <summary>Thrown by a handler that says no. All that it has changed is taken back, and the client gets the status or, for a command, the text.</summary>
internal sealed class Refusal(sbyte status = Refusal.NoReason, string text = "The server has refused that.") : Exception(text)
{
    /// <summary>None of the reasons that an answer names.</summary>
    public const sbyte NoReason = sbyte.MaxValue;

    public Refusal(string text) : this(NoReason, text)
    {
    }

    /// <summary>For commands whose answers clients only read with a result.</summary>
    public Refusal(string text, JsonNode result) : this(NoReason, text)
    {
        Result = result;
    }

    public sbyte Status => status;

    public JsonNode? Result { get; }
}
