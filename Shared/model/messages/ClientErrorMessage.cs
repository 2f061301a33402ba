/*
 * Reports a client error with its message, stack trace and log history, along with the build,
 * device and session in which it occurred.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ClientErrorMessage : Message
{
    public override int Type => 102;

    /// <summary>
    /// The battle, game and main session ids are separate values, so a report can be matched
    /// against each kind of session.
    /// </summary>
    public string BattleSessionId { get; set; }
    public string BuildVersion { get; set; }
    public string BundleVersion { get; set; }
    public string Context { get; set; }
    public string CurrentMethod { get; set; }
    public string DeviceModel { get; set; }
    public string GameSessionId { get; set; }
    public int Level { get; set; }
    public string[] LogHistory { get; set; }
    public string LogMessage { get; set; }
    /// <summary>
    /// Travels beside the full LogMessage and does not replace it.
    /// </summary>
    public string LogMessageShort { get; set; }
    public string MainSessionId { get; set; }
    public string OSVersion { get; set; }
    public sbyte ObfuscationState { get; set; }
    public List<ClientEventPair> Parameters { get; set; }
    public string Platform { get; set; }
    public bool Production { get; set; }
    public string StackTrace { get; set; }
    public bool TrueTester { get; set; }
}
