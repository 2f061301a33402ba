/*
 * Gathers what is needed to create a clan: name, emblem, icon, announcement and application
 * conditions.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

[TextAlone]
public partial class ClanCreateRequest : Message
{
    public override int Type => MessageTypes.CLAN_CREATE_REQUEST;

    public string Name { get; set; }
    public ClanEmblem Emblem { get; set; }
    /// <summary>
    /// Hidden affects the text form; the property is still part of the message.
    /// </summary>
    [Text(TextKind.Hidden)] public int IconId { get; set; }
    [Text(TextKind.Bare)] public string Announcement { get; set; }
    [Text(TextKind.Hidden)] public int ApplySwitch { get; set; }
    public int ApplyStage { get; set; }
    public int ApplyLevel { get; set; }
}
