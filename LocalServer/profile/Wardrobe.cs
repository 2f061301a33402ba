/*
 * Keeps which heads and frames a commander owns and decides which he is shown with. Ownership lies
 * in the profile's Heads and Frames, and Register ties it to requests, products, descriptions,
 * deeds and ended contests. HeadsOf and HasFrame judge what is owned, and FrameOf and AvatarOf
 * build on them, so a frame that has run out vanishes from answers though the profile still names
 * it. Frames from products, ranks, the campaign and the war all enter through AddFrame, which also
 * tells the player.
 */
using com.stonecrow.vyr.content;

namespace LocalServer.Profiles;

/// <summary>The heads and frames that commanders own and wear. Frames are won: for ranks, for the campaign, and for a week in the war.</summary>
internal sealed class Wardrobe(World world)
{
    /// <summary>A head or frame is the product of the table "items" that has its number above this.</summary>
    public const int FirstProduct = 44000;

    private const int CampaignFrame = 304, WarFrame = 305, BestOfWar = 3;
    /// <summary>
    /// The second is both the command that clients ask with and the one that AddFrame pushes
    /// unasked; both carry what DescribeFrames builds.
    /// </summary>
    private const string Unlocked = "ON_FRAME_UNLOCK", Frames = "GET_FRAME_INFO";

    /// <summary>Clients take a frame without an end for one that they own for ever.</summary>
    private const int NeverOwned = 1;

    private static readonly TimeSpan WarFrameTime = TimeSpan.FromDays(7);
    /// <summary>
    /// OnDeed gives out the frames up to the rank reached that are still missing: a commander at
    /// rank 7 who has neither gets 301 and 302.
    /// </summary>
    private static readonly (int Rank, int Frame)[] rankFrames = [(4, 301), (7, 302), (10, 303)];

    private Looks Looks => world.Content.Profile.Looks;

    public void Register(Requests requests)
    {
        requests.Command(Frames, (player, _) => DescribeFrames(player.Profile));
        requests.Command("GET_PROFILE_INFO", (_, asked) =>
        {
            int id = asked.Number("profileId");
            // A number that belongs to no profile is answered with frame 0, the same as for a
            // commander who wears none.
            return new JsonObject { ["profileId"] = id, ["headName"] = "", ["headFrameId"] = world.FindProfile(id) is { } profile ? FrameOf(profile) : 0 };
        });
        requests.Command("SET_HEAD_FRAME", Frame);
        requests.Handle<SetAvatarRequest, SetAvatarAnswer>(PutOn);
        // The product's number less 44000 is the number of the look, so product 44301 stands for
        // frame 301. A head goes to the commander of its faction, a frame to the one being played,
        // and without an end.
        world.Products.Handle(BackpackType.AVATARS, (account, product, _) => AddHead(account, product.id - FirstProduct));
        world.Products.Handle(BackpackType.HEAD_FRAME, (account, product, _) => AddFrame(account.Profile, product.id - FirstProduct));
        world.Describing += (profile, description) => description.Avatar = AvatarOf(profile);
        world.Configuring += (account, configuration) =>
            configuration.CurrentProfile.AvatarElements = [.. HeadsOf(account.Profile).Select(Looks.ElementOf), Looks.BackgroundOf(account.Profile.Fraction)];
        world.Deeds.Noted += (profile, deed, _) => OnDeed(profile, deed);
        world.ContestEnded += Reward;
    }

    /// <summary>
    /// An End of null makes the comparison false, so a frame without an end is never over.
    /// </summary>
    private static bool IsOver(WonFrame frame) => frame.End <= World.Now;

    /// <summary>
    /// Entries stay in Frames after their end, so finding one isn't enough.
    /// </summary>
    private static bool HasFrame(PlayerProfile profile, Look frame) => frame.IsFree || (profile.Frames.TryGetValue(frame.Id, out var won) && !IsOver(won));

    /// <summary>
    /// DateTimeOffset takes a time whose kind isn't UTC for local time, so the kind of the value
    /// passed in matters.
    /// </summary>
    private static int Stamp(DateTime time) => (int)new DateTimeOffset(time).ToUnixTimeSeconds();

    private IEnumerable<Look> HeadsOf(PlayerProfile profile) =>
        Looks.HeadsOf(profile.Fraction).Where(head => head.IsFree || profile.Heads.Contains(head.Id));

    /// <summary>
    /// Heads and frames are looked up by number in the same place, hence the test that this is no
    /// head. When the week of a war frame ends, the profile still says 305 but this returns 0.
    /// </summary>
    private int FrameOf(PlayerProfile profile) => Looks.Find(profile.Frame) is { IsHead: false } frame && HasFrame(profile, frame) ? frame.Id : 0;

    private Avatar AvatarOf(PlayerProfile profile) => Looks.AvatarOf(profile.Fraction, profile.Head, FrameOf(profile));

    private JsonObject DescribeFrames(PlayerProfile profile)
    {
        var (ends, wins) = (new JsonObject(), new JsonObject());
        foreach (var frame in Looks.Frames)
        {
            var won = profile.Frames.GetValueOrDefault(frame.Id);
            // Free frames and those won without an end get 0, frames never won get 1, and the rest
            // get the second at which they end, even if it has passed.
            ends[frame.Id.ToString()] = frame.IsFree ? 0 : won == null ? NeverOwned : won.End is { } end ? Stamp(end) : 0;
            // Only frames that still run are listed with the time they were won; a free one that
            // was never won is missing here.
            if (won != null && !IsOver(won))
                wins[frame.Id.ToString()] = Stamp(won.Won);
        }
        return new JsonObject { ["avatarStatus"] = ends, ["avatarAwardTime"] = wins };
    }

    /// <summary>Always answered: clients look afterwards which frame it has become.</summary>
    private JsonNode Frame(Player player, JsonNode parameters)
    {
        // A head's number, an unknown one or a frame that isn't owned changes nothing, and the
        // answer then names the frame worn before.
        if (Looks.Find(parameters.Number("headFrameId")) is { IsHead: false } frame && HasFrame(player.Profile, frame))
            player.Profile.Frame = frame.Id;
        return new JsonObject { ["headFrameId"] = FrameOf(player.Profile) };
    }

    /// <summary>Only the head's number counts; a frame has a request of its own.</summary>
    private SetAvatarAnswer PutOn(Player player, SetAvatarRequest request)
    {
        // A request without an avatar or head gives null here, which equals no head's number. So
        // isOwned also proves that both exist where they are read below.
        bool isOwned = HeadsOf(player.Profile).Any(head => head.Id == request.Avatar?.Head?.Id);
        if (isOwned)
            player.Profile.Head = request.Avatar!.Head.Id;
        return new() { Avatar = AvatarOf(player.Profile), Status = isOwned ? default : SetAvatarAnswer.STATUS_PROFILE_DOES_NOT_HAVE_ELEMENT };
    }

    /// <summary>For the commander of the head's faction, who may be the one that isn't played.</summary>
    private void AddHead(PlayerAccount account, int id)
    {
        // The product must belong to a head that Looks knows, as the result is used without a
        // test.
        var head = Looks.Find(id)!;
        // HeadsOf includes free heads, so a product for one of those adds nothing.
        if (account.Profiles.Find(profile => profile.Fraction == head.Fraction) is not { } owner || HeadsOf(owner).Contains(head))
            return;
        owner.Heads.Add(id);
        // The elements in the configuration are those of the played commander, so clients hear
        // only of heads for him.
        if (owner == account.Profile)
            world.Send(world.Players.Where(player => player.AccountId == account.Id), new AddAvatarElement { Values = [Looks.ElementOf(head)] });
    }

    private void AddFrame(PlayerProfile profile, int id, DateTime? end = null)
    {
        // Must be worked out before the entry is replaced, or each frame would look owned. A frame
        // that had run out counts as new again.
        bool isNew = !profile.Frames.TryGetValue(id, out var won) || IsOver(won);
        // A frame won again gets a new start and end: a second war frame three days into the first
        // ends seven days from now, not eleven.
        profile.Frames[id] = new(World.Now, end);
        if (!isNew || world.PlayerAs(profile.Id) is not { IsAtMainScreen: true } player)
            return;
        player.Push(Unlocked, id);
        player.Push(Frames, DescribeFrames(profile));
    }

    private void OnDeed(PlayerProfile profile, string deed)
    {
        if (deed == "ranks")
        {
            int rank = world.Content.Profile.RankOf(profile).Id;
            // The filter runs while AddFrame writes to Frames, which works because the loop goes
            // over rankFrames. ContainsKey keeps later rises from giving a frame again and moving
            // its date.
            foreach (var (_, frame) in rankFrames.Where(one => one.Rank <= rank && !profile.Frames.ContainsKey(one.Frame)))
                AddFrame(profile, frame);
        }
        else if (deed == "missions_won" && !profile.Frames.ContainsKey(CampaignFrame) && world.Content.Campaign.HasFinished(profile))
        {
            AddFrame(profile, CampaignFrame);
        }
    }

    private void Reward(EndedContest contest)
    {
        if (contest.Kind != ContestKind.WarTurn)
            return;
        // Goes by the place and not by a number of rows, so commanders who share one of the first
        // three places would all be rewarded.
        foreach (var place in contest.Places.Where(place => place.Place <= BestOfWar))
        {
            if (world.FindPerson(place.ProfileId) is { } profile)
                AddFrame(profile, WarFrame, World.Now + WarFrameTime);
        }
    }
}
