using LocalServer.Matches;
using BattleTypes = com.stonecrow.vyr.entities.BattleTypes;

namespace LocalServer.Rooms;

/// <summary>
/// The battle that a room has arranged. It costs nothing, brings nothing and counts for nothing, or friends would trade victories.
/// </summary>
internal sealed class RoomBattle(World world, Room room)
{
    private const int FirstStrengthText = 46001;
    private static readonly string[] Strengths = ["bot_easy", "bot", "bot_hard"];

    /// <summary>Red and blue take turns, as the starts of the maps do. Empty places keep theirs.</summary>
    public BattlePlan CreatePlan() => new(
        room.Mission,
        BattleTypes.ROOM,
        [.. room.Members.Where(member => member.Side != RoomSide.Bench).OrderBy(StartOf).Select(Describe)],
        Book)
    {
        Observers = [.. room.On(RoomSide.Bench).Where(member => member.IsPresent).Select(member => member.AccountId!.Value)],
    };

    private static int StartOf(RoomMember member) => 2 * (member.Place - 1) + (member.Side == RoomSide.Red ? 0 : 1);

    private Participant Describe(RoomMember member) => new(member.AccountId, DescribeProfile(member), member.Side == RoomSide.Red ? 0 : 1)
    {
        Start = StartOf(member),
        Bot = member.AccountId == null ? Strengths[member.Strength] : null,
    };

    /// <summary>He fights for the faction of his seat.</summary>
    private PublicProfile DescribeProfile(RoomMember member)
    {
        if (member.AccountId is { } accountId)
        {
            var profile = world.Describe(world.Accounts[accountId].Profile);
            profile.Fraction = world.Content.Battle.Types.Fractions[member.Fraction];
            return profile;
        }
        var owner = Likeness.Of(world.Describe(world.Accounts[room.Find(room.Owner)!.AccountId!.Value].Profile));
        return world.Describe(owner with { Id = member.Id, Name = world.Content.Battle.Texts[FirstStrengthText + member.Strength], Fraction = member.Fraction });
    }

    private void Book(BattleOutcome outcome)
    {
        var account = world.Accounts[outcome.AccountId];
        account.Profile.NoteCompanions(outcome.Plan);
        world.Popups.Add(account, new BookedMatch(outcome.BattleId, outcome.Results.Duration, outcome.SideId, outcome.IsWon, 0, 0, 0));
    }
}
