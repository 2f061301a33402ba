/*
 * Server message describing a reward window: its items, medal, icon and texts.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class RewardNotificationMessage : OutgoingMessage
{
    public override int Type => 2409;

    public bool DoubleForAds { get; set; }
    /// <summary>
    /// The header and both text slots exist in int and string form; nothing here decides which one
    /// wins.
    /// </summary>
    public int Header { get; set; }
    public string HeaderStr { get; set; }
    public List<RewardItem> Items { get; set; }
    public MedalType Medal { get; set; }
    public int Str1 { get; set; }
    public int Str2 { get; set; }
    public string String1 { get; set; }
    public string String2 { get; set; }
    public string TopIcon { get; set; }
    public List<string> TopUrl { get; set; }
}
