/*
 * Records an entry of a clan's history: the clan and profile concerned, the number Str, and three
 * whole-number and two text parameters.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.entities;

public partial class ClanHistory : Entity
{
    public override int EntityType => 90;

    public PublicClan ClanObj { get; set; }
    public DateTime Dt { get; set; }
    public int IntParam1 { get; set; }
    public int IntParam2 { get; set; }
    public int IntParam3 { get; set; }
    public PublicProfile ProfileObj { get; set; }
    public int Str { get; set; }
    public string StrParam1 { get; set; }
    public string StrParam2 { get; set; }
}
