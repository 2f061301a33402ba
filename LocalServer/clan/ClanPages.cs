using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>Tells whoever asks about clans: lists, figures, members and histories.</summary>
internal sealed class ClanPages(World world, Clans clans)
{
    public void Register(Requests requests)
    {
        requests.Handle<ClanGetRequest, ClanGetAnswer>((player, _) => DescribeOwn(clans.Of(player.Profile) ?? throw new Refusal(ClanGetAnswer.STATUS_NO_CLAN)));
        requests.Handle<ClanInfoRequest, ClanInfoAnswer>((_, request) => Describe(clans.Find(request.Clan?.Id ?? 0) ?? throw new Refusal()));
        requests.Handle<ClanListRequest, ClanListAnswer>(List);
        requests.Handle<ClanParticipantsRequest, ClanParticipantsAnswer>((_, request) =>
        {
            var clan = clans.Find(request.Clan?.Id ?? 0) ?? throw new Refusal();
            return new() { Clan = clans.Describe(clan), Participants = clans.DescribeMembers(clan) };
        });
        requests.Handle<ClanHistoryRequest, ClanHistoryAnswer>((player, _) =>
            new() { History = (clans.Of(player.Profile) ?? throw new Refusal(ClanHistoryAnswer.STATUS_NO_CLAN)).History.ConvertAll(clans.Describe) });
    }

    /// <summary>Those that take the player's applications, the best first. A refusal still names the page, as clients go by it.</summary>
    private ClanListAnswer List(Player player, ClanListRequest request)
    {
        var open = clans.All.Where(clan => clan.IsOpen && clan.Fraction == player.Profile.Fraction && (!request.CountryClan || clan.Country == player.Account.Country))
            .OrderByDescending(clan => clan.Members.Sum(member => member.Stars));
        var page = ListPages.Take(open, request.Page);
        return new() { Page = request.Page, Clans = page.ConvertAll(clans.Describe), Status = page.Count > 0 ? default : ClanListAnswer.STATUS_PAGE_NOT_FOUND };
    }

    private ClanInfoAnswer Describe(ClanRecord clan) => new()
    {
        Clan = clans.Describe(clan),
        AvailableJoin = clan.IsOpen,
        CallerRank = world.Content.Profile.ProfileRanks.Find(rank => rank.Id == clan.LeastRank),
        Description = clan.Description,
        WorldWarBattles = clan.War.Battles,
        WorldWarWins = clan.War.Wins,
        WorldWarStars = clan.War.Stars,
        TournamentBattles = clan.Tournaments.Battles,
        TournamentWins = clan.Tournaments.Wins,
        TournamentStars = clan.Tournaments.Stars,
        TournamentBestPlace = clan.BestPlace,
        TotalStars = clan.Members.Sum(member => member.Stars),
        Winratio = Clans.WinRatioOf(clan),
        ParticipantsAmount = clan.Members.Count,
    };

    private static ClanGetAnswer DescribeOwn(ClanRecord clan) => new()
    {
        AvailableJoin = clan.IsOpen,
        CallerRank = clan.LeastRank,
        Description = clan.Description,
        WorldWarBattles = clan.War.Battles,
        WorldWarWins = clan.War.Wins,
        WorldWarStars = clan.War.Stars,
        TournamentBattles = clan.Tournaments.Battles,
        TournamentWins = clan.Tournaments.Wins,
        TournamentStars = clan.Tournaments.Stars,
        TournamentBestPlace = clan.BestPlace,
        TotalStars = clan.Members.Sum(member => member.Stars),
        Winratio = Clans.WinRatioOf(clan),
        ParticipantsAmount = clan.Members.Count,
    };
}
