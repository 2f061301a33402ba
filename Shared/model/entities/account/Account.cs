/*
 * Joins an account's two faction profiles with its token, locale and balances.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>An account with its profile in each faction.</summary>
public partial class Account : Entity
{
    public Account()
    {
    }

    public Account(int id)
    {
        Id = id;
    }

    public Account(int id, sbyte type)
    {
        Id = id;
        Type = type;
    }

    public override int EntityType => EntityTypes.ACCOUNT;

    public PublicProfile Confederation { get; set; }
    public PublicProfile Resistance { get; set; }
    /// <summary>
    /// The attribute is metadata; the getter still returns the full token.
    /// </summary>
    [Secret] public string Token { get; set; }
    [Text(TextKind.Hidden)] public DateTime Registration { get; set; }
    [Text(TextKind.Hidden)] public VyrLocale Locale { get; set; }
    [Text(TextKind.Hidden)] public sbyte Type { get; set; }
    public int Gold { get; set; }
    public int Ticket { get; set; }

    /// <summary>
    /// Tests the lowest bit, so other bits do not matter: Type 3 gives true, Type 2 gives false.
    /// </summary>
    public bool Tester => (Type & 1) != 0;
}
