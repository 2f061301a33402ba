/*
 * Carries an account's gold, tickets, token, locale and registration time, with one PublicProfile
 * for each of two sides, Confederation and Resistance.
 */
namespace com.stonecrow.vyr.entities;

public partial class Account : Entity
{
    public override int EntityType => 63;

    public PublicProfile Confederation { get; set; }
    public int Gold { get; set; }
    public VyrLocale Locale { get; set; }
    public DateTime Registration { get; set; }
    public PublicProfile Resistance { get; set; }
    public int Ticket { get; set; }
    public string Token { get; set; }
    public sbyte Type { get; set; }
}
