/*
 * Reports a client error with its message, stack trace, recent log, build and device details, and
 * session identifiers.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ClientErrorMessage : Message
{
    public override int Type => MessageTypes.CLIENT_ERROR;

    public int Level { get; set; }
    public string LogMessage { get; set; }
    public string LogMessageShort { get; set; }
    public string Context { get; set; }
    public List<ClientEventPair> Parameters { get; set; }
    public string StackTrace { get; set; }
    public string CurrentMethod { get; set; }
    /// <summary>
    /// Marked Hidden for the text form, unlike the log message fields beside it; keep that when
    /// adding other bulky fields.
    /// </summary>
    [Text(TextKind.Hidden)] public string[] LogHistory { get; set; }
    public string BundleVersion { get; set; }
    public string BuildVersion { get; set; }
    [Text(Label = "isProduction")] public bool Production { get; set; }
    /// <summary>
    /// Marked Secret, as SessionId is in SessionRestoreRequest; the battle and game session ids are
    /// not marked.
    /// </summary>
    [Secret] public string MainSessionId { get; set; }
    public string BattleSessionId { get; set; }
    public string Platform { get; set; }
    [Text(Label = "osVersion")] public string OSVersion { get; set; }
    public string DeviceModel { get; set; }
    [Text(Label = "isTrueTester")] public bool TrueTester { get; set; }
    public sbyte ObfuscationState { get; set; }
    public string GameSessionId { get; set; }
}
