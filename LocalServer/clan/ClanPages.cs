/*
 * Answers clients' questions about clans and changes nothing in them. Register ties each kind of
 * request to a handler, which gets the clan from Clans, by the caller's profile or by the id in
 * the request, and throws a Refusal when there is none. The list alone reports its failure in the
 * answer's status instead. Answers with a clan's figures share the generic Describe below.
 */
using com.stonecrow.vyr.messages.clan;

namespace LocalServer;

/// <summary>Tells whoever asks about clans: lists, figures, members and histories.</summary>
internal sealed class ClanPages(World world, Clans clans)
{
    public void Register(Requests requests)
    {
        requests.Handle<ClanGetRequest, ClanGetAnswer>((player, _) =>
        {
            var clan = clans.Of(player.Profile) ?? throw new Refusal(ClanGetAnswer.STATUS_NO_CLAN);
            // CallerRank is the least rank that the clan asks of applicants, here as a bare
            // number.
            return Describe(clan, new ClanGetAnswer { CallerRank = clan.LeastRank });
        });
        requests.Handle<ClanInfoRequest, ClanInfoAnswer>((_, request) =>
        {
            // A request that names no clan looks for 0, which profiles use for none.
            var clan = clans.Find(request.Clan?.Id ?? 0) ?? throw new Refusal();
            return Describe(clan, new ClanInfoAnswer { Clan = clans.Describe(clan), CallerRank = world.Content.Profile.ProfileRanks.Find(rank => rank.Id == clan.LeastRank) });
        });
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
        // The country counts only when the request asks for it.
        var open = clans.All.Where(clan => clan.IsOpen && clan.Fraction == player.Profile.Fraction && (!request.CountryClan || clan.Country == player.Account.Country))
            .OrderByDescending(clan => clan.Members.Sum(member => member.Stars));
        var page = ListPages.Take(open, request.Page);
        // The first page is empty too when no clan fits.
        return new() { Page = request.Page, Clans = page.ConvertAll(clans.Describe), Status = page.Count > 0 ? default : ClanListAnswer.STATUS_PAGE_NOT_FOUND };
    }

    private static T Describe<T>(ClanRecord clan, T answer) where T : IClanFigures
    {
        answer.AvailableJoin = clan.IsOpen;
        answer.Description = clan.Description;
        (answer.WorldWarBattles, answer.WorldWarWins, answer.WorldWarStars) = (clan.War.Battles, clan.War.Wins, clan.War.Stars);
        (answer.TournamentBattles, answer.TournamentWins, answer.TournamentStars) = (clan.Tournaments.Battles, clan.Tournaments.Wins, clan.Tournaments.Stars);
        answer.TournamentBestPlace = clan.BestPlace;
        // Only present members count, so this falls when one leaves, while the war and tournament
        // figures stay.
        answer.TotalStars = clan.Members.Sum(member => member.Stars);
        // War and tournaments together: 3 wins of 5 and 1 of 2 make 4 of 7, so 57.
        answer.Winratio = Clans.WinRatioOf(clan);
        answer.ParticipantsAmount = clan.Members.Count;
        return answer;
    }
}
