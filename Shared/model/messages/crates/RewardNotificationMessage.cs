/*
 * Announces a set of rewards with an optional medal, heading, text lines, icon and a flag for
 * doubling by ads.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class RewardNotificationMessage : OutgoingMessage
{
    public override int Type => MessageTypes.REWARD_NOTIFICATION;

    public List<RewardItem> Items { get; set; }
    [Text(TextKind.Id)] public MedalType Medal { get; set; }
    [Text(TextKind.Bare)] public string HeaderStr { get; set; }
    [Text(TextKind.Bare)] public string String1 { get; set; }
    [Text(TextKind.Bare)] public string String2 { get; set; }
    [Text(TextKind.Bare)] public string TopIcon { get; set; }
    public List<string> TopUrl { get; set; }
    public bool DoubleForAds { get; set; }
    /// <summary>
    /// These three integers travel beside the strings HeaderStr, String1 and String2 and are marked
    /// hidden, so text output does not show them.
    /// </summary>
    [Text(TextKind.Hidden)] public int Header { get; set; }
    [Text(TextKind.Hidden)] public int Str1 { get; set; }
    [Text(TextKind.Hidden)] public int Str2 { get; set; }
}
