/*
 * Handles the requests about a clan's name and emblem: approving a name, founding, renaming and
 * changing the emblem. A request that can't be met ends in a thrown Refusal with a status or a
 * text, which is why the handlers have no failure branches of their own. Each handler makes its
 * checks before it alters a clan or takes gold, and that order must be kept. The Check methods do
 * the shared work: one for names, one for whole emblems, one for a single part.
 */
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>Names and emblems: new clans, and what their leaders change of them.</summary>
internal sealed class ClanFounding(World world, Clans clans)
{
    private const int RenamingCard = 101202;
    /// <summary>
    /// The first three are the types by which the content tells emblem parts apart. Colors is a
    /// count: 0 to 7 are accepted.
    /// </summary>
    private const int Grounds = 0, Borders = 1, Icons = 2, Colors = 8;

    private static readonly TimeSpan CardRest = TimeSpan.FromDays(7);

    public void Register(Requests requests)
    {
        // Approving reserves nothing, so Found and Rename check the name again when it is really
        // used.
        requests.Handle<ClanApproveNameRequest, ClanApproveNameAnswer>((player, request) =>
            new() { Name = Check(player, request.Name, ClanApproveNameAnswer.STATUS_TO_SENSITIVEWORDS) });
        requests.Handle<ClanCreateRequest, ClanCreateAnswer>(Found);
        requests.Handle<ClanChangeNameRequest, ClanChangeNameAnswer>(Rename);
        requests.Handle<ClanChangeEmblemRequest, ClanChangeEmblemAnswer>(ChangeEmblem);
    }

    private ClanCreateAnswer Found(Player player, ClanCreateRequest request)
    {
        var profile = player.Profile;
        string name = Check(player, request.Name, ClanCreateAnswer.STATUS_TO_SENSITIVEWORDS);
        if (clans.Of(profile) != null || clans.IsOtherProfileInClan(player.Account, profile))
            throw new Refusal(ClanCreateAnswer.STATUS_PARTICIPATE_IN_OTHER_CLAN);
        if (world.Content.Profile.RankOf(profile).Id < Clans.LowestRank)
            throw new Refusal(ClanCreateAnswer.STATUS_LEVEL_IS_TOO_LOW);
        if (world.Presence.Of(player.AccountId) is PlayerState.Searching or PlayerState.InBattle)
            throw new Refusal(ClanCreateAnswer.STATUS_MATCHED_TO_BATTLE);
        if (player.Account.Gold < Clans.FoundingCost)
            throw new Refusal(ClanCreateAnswer.STATUS_NOT_ENOUGH_MONEY);
        // The emblem is checked while the record is being built, so a wrong one throws before the
        // clan is added and before gold is taken.
        var clan = clans.Add(new ClanRecord
        {
            Id = world.Store.NextId("clan", ComputerClans.GreatestId),
            Name = name,
            Fraction = profile.Fraction,
            Country = player.Account.Country,
            Emblem = Check(request.Emblem),
            LeastRank = Clans.LowestRank,
            Leader = profile.Id,
        });
        world.Balances.Add(player.Account, Balance.Gold, -Clans.FoundingCost);
        // The record names its leader already, but he becomes a member by the same call that Admit
        // uses for applicants.
        clans.Enter(clan, profile);
        clans.Note(clan, ClanHistory.STR_ENTER, profile);
        return new() { Clan = clans.Describe(clan) };
    }

    private ClanChangeNameAnswer Rename(Player player, ClanChangeNameRequest request)
    {
        var clan = clans.LedBy(player, ClanChangeNameAnswer.STATUS_HAVE_NO_RIGHT);
        string name = Check(player, request.Name, ClanChangeNameAnswer.STATUS_TO_SENSITIVEWORDS);
        // Comes after the check of the name, so that a name which is refused costs no card.
        Names.TakeCard(world, player, RenamingCard, CardRest, tooSoon: ClanChangeNameAnswer.STATUS_EXCEPTION, none: ClanChangeNameAnswer.STATUS_NOT_ENOUGH_MONEY);
        clan.Name = name;
        clans.Tell(clan, clans.Note(clan, ClanHistory.STR_CHANGE_CLAN_NAME, player.Profile.Id, name, player.Profile.Name));
        return new() { Name = name };
    }

    private ClanChangeEmblemAnswer ChangeEmblem(Player player, ClanChangeEmblemRequest request)
    {
        var clan = clans.LedBy(player, ClanChangeEmblemAnswer.STATUS_HAVE_NO_RIGHT);
        // The first change is free, later ones cost Clans.EmblemCost. The client must send the
        // price it showed: 0 the first time, the full cost afterwards. The answer names the full
        // cost because that is the price of the next change.
        int cost = clan.HasChangedEmblem ? Clans.EmblemCost : 0;
        if (request.Cost != cost)
            throw new Refusal(ClanChangeEmblemAnswer.STATUS_INCORRECT_PRICE);
        if (player.Account.Gold < cost)
            throw new Refusal(ClanChangeEmblemAnswer.STATUS_NOT_ENOUGH_MONEY);
        (clan.Emblem, clan.HasChangedEmblem) = (Check(request.Emblem), true);
        world.Balances.Add(player.Account, Balance.Gold, -cost);
        clans.Note(clan, ClanHistory.STR_CHANGE_CLAN_EMBLEM, player.Profile);
        return new() { Emblem = clans.Describe(clan.Emblem), Cost = Clans.EmblemCost };
    }

    /// <summary>All answers agree on the statuses but for that of rude words.</summary>
    private string Check(Player player, string? name, sbyte rudeStatus)
    {
        // Only a name without any of the listed faults is looked up among the clans. One that is
        // borne by the player's own clan counts as free if he leads it, so a leader may keep his
        // name or have it approved again.
        sbyte? refusal = Names.FaultOf(name) switch
        {
            NameFault.Length => ClanCreateAnswer.STATUS_NOT_VALID_LENGTH,
            NameFault.Signs => ClanCreateAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS,
            NameFault.Blanks => ClanCreateAnswer.STATUS_TOO_MUCH_SPACES,
            NameFault.Rude => rudeStatus,
            _ => clans.Find(name!) is { } clan && clan.Leader != player.Profile.Id ? ClanCreateAnswer.STATUS_NOT_UNIQUE_NAME : null,
        };
        return refusal is { } status ? throw new Refusal(status) : name!;
    }

    /// <summary>Only parts that are on offer, each in its place.</summary>
    private StoredEmblem Check(ClanEmblem? emblem) => emblem?.Color is >= 0 and < Colors
        ? new(Check(emblem.Background, Grounds), Check(emblem.Border, Borders), Check(emblem.Icon, Icons), emblem.Color)
        : throw new Refusal("There is no such emblem.");

    /// <summary>
    /// Both number and type must fit, so an icon sent as a background is refused. A missing element
    /// matches nothing and is refused too.
    /// </summary>
    private int Check(ClanEmblemElement? element, int type) =>
        world.Content.Profile.Emblems.Find(one => one.Id == element?.Id && one.Type == type)?.Id ?? throw new Refusal("There is no such emblem.");
}
