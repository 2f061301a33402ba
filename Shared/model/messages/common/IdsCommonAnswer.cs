namespace com.stonecrow.vyr.messages.common;

[TextAlone]
public partial class IdsCommonAnswer : ConfirmationMessage
{
    private const string LoginCommand = "LOGIN";

    public IdsCommonAnswer()
    {
    }

    public IdsCommonAnswer(string command)
    {
        Command = command;
    }

    public IdsCommonAnswer(string command, string result)
    {
        Command = command;
        Result = result;
    }

    public override int Type => MessageTypes.COMMON_ANSWER;
    public override int RequestType => MessageTypes.COMMON_REQUEST;

    [Text(TextKind.Bare)] public string Command { get; set; }

    [Text(TextKind.Hidden)]
    public LongString LongResult { get; set; }

    /// <summary>The text of <see cref="LongResult"/>, empty when there is none.</summary>
    public string Result
    {
        get => LongResult?.Value ?? "";
        set => LongResult = new LongString(value);
    }

    public string ErrorCode { get; set; }

    /// <summary>The news of the login hold the keys of the player's mail.</summary>
    public override string ToString() =>
        Command == LoginCommand && LongResult != null ? new IdsCommonAnswer(Command) { ErrorCode = ErrorCode }.ToString() : base.ToString();

    // Older peers read the result from here alone. A text too long for it travels in the long form only.
    [Wire(nameof(Result))]
    internal string ShortResult
    {
        get => Result.Length > short.MaxValue ? null : Result;
        set
        {
            if (!string.IsNullOrEmpty(value))
            {
                Result = value;
            }
        }
    }
}
