/*
 * Keeps the open rooms in memory and carries each room command from the request to the members'
 * screens. The first Operate handles what needs no current room, then finds the sender's room and
 * hands over to the second, which checks the owner's rights, changes the Room and sends the new
 * record through TellAll. Changes of presence come in another way: Follow starts or stops an
 * alarm, and an alarm that runs out ends in Leave or PassOn. Both ways share the list of rooms and
 * the askings to swap. A person sits in one room at a time, because Enter takes him out of the
 * former one.
 */
using LocalServer.Chats;
using LocalServer.Matches;
using static com.stonecrow.vyr.messages.RoomRefusals;

namespace LocalServer.Rooms;

/// <summary>
/// The rooms in which players arrange a battle themselves. After each change all members get the whole record. Every client acts on
/// an operation's number whoever had asked for it, so an answer goes only to whom it is about.
/// </summary>
internal sealed class Rooms(World world, BattleHall battles, Searches searches)
{
    /// <summary>
    /// Answers and notes about one operation go out under the first name, the whole record under
    /// the second.
    /// </summary>
    private const string Command = "ROOM_PVP_OPT", Update = "ROOM_PVP_UPDATE";
    /// <summary>
    /// RoomBattle uses the strength as an index into its three names, so 0 to 2 is the whole range.
    /// Raise this only together with that array.
    /// </summary>
    private const int GreatestStrength = 2;

    /// <summary>Whoever isn't back by then is out.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    /// <summary>So many times as long after the room's battle: he may still be looking at its end.</summary>
    private const int PatienceAfterBattle = 5;

    /// <summary>
    /// The end still counts: an asking made at 12:00:00 can be accepted at 12:00:10, but not after
    /// it.
    /// </summary>
    private static readonly TimeSpan TimeToSwap = TimeSpan.FromSeconds(10);

    /// <summary>
    /// Leave takes a room out together with its last person, so a room in this list has at least
    /// one.
    /// </summary>
    private readonly List<Room> rooms = [];

    /// <summary>Who wants to sit in whose place, and until when.</summary>
    private readonly Dictionary<(int From, int To), DateTime> swaps = [];

    private enum Operation
    {
        /// <summary>
        /// These numbers travel as "module". Names without a number count on from the one before,
        /// so Chat is 16 because Decline is 10; a name put in between would shift all up to the
        /// next fixed number.
        /// </summary>
        Create = 1, AddComputer, Change, Join, Leave, Remove, Move, Invite, Decline = 10, AskToSwap, RefuseSwap, Swap, SetReady, Start, Chat,
        SetFraction, Return = 19, StepOut, SetStrength = 27,
    }

    /// <summary>Before the popups, so that the room's page lies below the result of its battle.</summary>
    public void Register(Requests requests)
    {
        requests.Command(Command, Operate);
        requests.Handle<SwitchFractionRequest, SwitchFractionAnswer>(SwitchFraction);
        // Presence asks this whenever it needs to know, so a room has to be changed before
        // Presence.Check is called.
        world.Presence.Add(PlayerState.InRoom, accountId => RoomOf(accountId) != null);
        world.Presence.Changed += Follow;
        world.Presence.Taken += (accountId, by) =>
        {
            // Enter takes the player in the name of this object. Without the first test, somebody
            // who has just joined a room would be thrown out of it again.
            if (by != this && world.PlayerOf(accountId) is { } player && RoomOf(accountId) is { } room)
            {
                // Once he has left, TellAll no longer reaches him, so he gets a note of his own.
                Leave(room, room.Find(player.Profile.Id)!);
                Tell(player, Operation.Leave, room);
            }
        };
        world.Arrived += Welcome;
    }

    /// <summary>
    /// Computers have no account and can't match. A room that is still being created isn't in the
    /// list yet and isn't found either.
    /// </summary>
    public Room? RoomOf(int accountId) => rooms.Find(room => room.Persons.Any(person => person.AccountId == accountId));

    private JsonNode? Operate(Player player, JsonNode parameters)
    {
        var operation = (Operation)parameters.Number("module");
        // Searches share this command with the rooms, so their numbers are sorted out before
        // anything is read as a room's operation.
        if (Searches.Knows((int)operation))
            return searches.Operate(player, parameters);
        // Creating, declining and joining come before the look-up below, because the sender may
        // sit in no room.
        if (operation == Operation.Create)
            return Create(player, parameters);
        if (operation == Operation.Decline)
            return Decline(player, parameters);
        if (operation == Operation.Join)
            return Join(player, parameters.Number("roomId"));
        // The answer to whether one stays after a battle names no room.
        int? roomId = operation == Operation.Return ? null : parameters.Number("roomId");
        // A double click leaves, starts, moves and adds once; the second request has nothing left to do.
        if (operation == Operation.Leave && RoomOf(player.AccountId) == null)
            return new JsonObject { ["module"] = (int)operation, ["roomId"] = roomId };
        // A request that names another room than the one he sits in is refused, so a late click
        // from a former room can't change the present one.
        if (RoomOf(player.AccountId) is not { } room || (roomId != null && roomId != room.Id))
            throw Refuse(RoomIsGone, operation, roomId ?? 0);
        // The methods below refuse with a bare code. Here it gets the operation and the room,
        // which clients need to place it; a refusal that already carries a result passes
        // unchanged.
        try
        {
            return Operate(operation, room, room.Find(player.Profile.Id)!, parameters) ? Answer(operation, room) : null;
        }
        catch (Refusal refusal) when (refusal.Result == null)
        {
            throw Refuse(refusal.Message, operation, room.Id);
        }
    }

    /// <summary>True when the sender waits for an answer; for the others the record says it.</summary>
    private bool Operate(Operation operation, Room room, RoomMember member, JsonNode parameters)
    {
        // Ownership is tested once for all these operations. A new one that only the owner may use
        // has to be added here, as the methods below don't test it again.
        bool isOwnersRight = operation is Operation.AddComputer or Operation.Change or Operation.Remove or Operation.Start or Operation.SetFraction or Operation.SetStrength;
        if (isOwnersRight && room.Owner != member.Id)
            throw new Refusal(NoRight);
        switch (operation)
        {
            case Operation.AddComputer:
                AddComputer(room, (RoomSide)parameters.Number("side"), parameters.Number("pos"), parameters.Number("fraction"));
                break;
            case Operation.Change:
                // An unknown kind refuses here, before the room has been touched.
                var kind = RoomKind.Of(parameters.Number("missionType"));
                if (!room.TryChange(kind, kind.FindMission(world, parameters.Number("missionId")), parameters.Flag("random")))
                    throw new Refusal(Full);
                break;
            case Operation.Leave:
                Leave(room, member);
                break;
            // He stays, so nothing changes, but he still gets an answer and all get the record.
            case Operation.Return when parameters.Flag("continue"):
                break;
            case Operation.Return:
                Leave(room, member);
                // Leave has already sent the record to the others, so the end of the method is
                // skipped.
                return true;
            case Operation.Remove:
                Remove(room, parameters.Number("receiveProfile"));
                break;
            case Operation.Move:
                Move(room, member, (RoomSide)parameters.Number("side"), parameters.Number("pos"));
                break;
            case Operation.Invite:
                Invite(room, member, parameters.Number("receiveProfile"));
                return false;
            // Whoever asks the one who has asked him agrees.
            case Operation.AskToSwap when swaps.GetValueOrDefault((parameters.Number("receiveProfile"), member.Id)) >= World.Now:
                // If A has asked B, the key is (A, B). When B then asks A, the same key is looked
                // up and they swap at once. A missing key gives the earliest possible time, which
                // lies before now, so the next case records a new asking.
                Swap(room.Find(parameters.Number("receiveProfile")), member);
                break;
            case Operation.AskToSwap:
                AskToSwap(room, member, parameters.Number("receiveProfile"));
                return false;
            case Operation.RefuseSwap:
                // Only a recorded asking can be refused, and only once; otherwise the asker hears
                // nothing.
                if (swaps.Remove((parameters.Number("sendProfile"), member.Id)))
                    Tell(room, parameters.Number("sendProfile"), Operation.RefuseSwap, ("name", NameOf(member)), ("profile", member.Id));
                return false;
            case Operation.Swap:
                Swap(room.Find(parameters.Number("sendProfile")), member);
                break;
            case Operation.SetReady:
                // He may have inherited the room meanwhile.
                member.IsReady = parameters.Flag("ready") && room.Owner != member.Id;
                break;
            case Operation.Start:
                Start(room);
                // Start sends the record itself when a battle has begun.
                return false;
            case Operation.Chat:
                Chat(room, member, parameters.Text("content"));
                return false;
            // The pattern lets only computers through. The number of a person, or of nobody, falls
            // to the default case and is refused.
            case Operation.SetFraction when room.Find(parameters.Number("botId")) is { AccountId: null } computer:
                computer.Fraction = ToFraction(parameters.Number("fraction"));
                break;
            case Operation.SetStrength when room.Find(parameters.Number("botId")) is { AccountId: null } computer:
                // A number out of range is pulled to the nearest strength, 5 to 2 for instance, so
                // that the index in RoomBattle stays valid.
                computer.Strength = Math.Clamp(parameters.Number("difficulty"), 0, GreatestStrength);
                break;
            case Operation.StepOut:
                member.HasSteppedOut = !parameters.Flag("inRoom");
                // Stepping out takes his readiness away, and coming back doesn't restore it.
                member.IsReady &= !member.HasSteppedOut;
                break;
            default:
                throw new Refusal("There is nothing of that kind in a room.");
        }
        TellAll(room);
        // The sender of anything else learns the outcome from the record that has just gone out.
        return operation is Operation.Change or Operation.Leave or Operation.Return;
    }

    private JsonObject Create(Player player, JsonNode parameters)
    {
        var kind = RoomKind.Of(parameters.Number("missionType"));
        // When the mission asked for doesn't fit the kind, FindMission draws one that does.
        var room = new Room(world.Store.NextId("room"), kind, kind.FindMission(world, parameters.Number("missionId")), parameters.Flag("random"))
        {
            Owner = player.Profile.Id,
        };
        // Entering comes first: if it is refused, the exception leaves before the room gets into
        // the list, and no room without persons stays behind.
        Enter(player, room);
        rooms.Add(room);
        return Answer(Operation.Create, room);
    }

    private JsonObject Join(Player player, int roomId)
    {
        if (rooms.Find(one => one.Id == roomId) is not { } room)
            throw Refuse(RoomIsGone, Operation.Join, roomId);
        // The ban lasts until somebody in the room invites him again, which takes him off this
        // list.
        if (room.Removed.Contains(player.Profile.Id))
            throw Refuse("The owner has removed you from this room.", Operation.Join, roomId);
        // Joining the room he already sits in only repeats the answer and keeps his seat.
        if (RoomOf(player.AccountId) != room)
            Enter(player, room);
        return Answer(Operation.Join, room);
    }

    /// <summary>What else he was in lets him go, another room too.</summary>
    private void Enter(Player player, Room room)
    {
        if (!world.Presence.IsThere(player.AccountId))
            throw Refuse(NotFree, Operation.Join, room.Id);
        var member = new RoomMember(player.Profile.Id, player.AccountId) { Fraction = player.Profile.Fraction };
        // The new seat is taken before the old one is given up, so whoever finds the room full
        // still sits where he was.
        if (!room.TrySeat(member))
            throw Refuse(Full, Operation.Join, room.Id);
        // The new room is left out of the search, since he is already a member of it.
        if (rooms.Find(other => other != room && other.Find(member.Id) != null) is { } former)
            Leave(former, former.Find(member.Id)!);
        world.Presence.Take(player.AccountId, this);
        world.Presence.Check(player.AccountId);
        TellAll(room);
    }

    /// <summary>The longest present person owns the room from now on. Without persons it ends.</summary>
    private void Leave(Room room, RoomMember member)
    {
        // An alarm left running would later make somebody leave who has long gone.
        member.Absence?.Cancel();
        room.Members.Remove(member);
        // He has to be out of the members by now, or he could inherit his own room.
        PassOn(room, member);
        // Computers alone don't hold a room.
        if (!room.Persons.Any())
            rooms.Remove(room);
        TellAll(room);
        // Only now does RoomOf no longer find him here, so only now can his state be worked out
        // anew.
        if (member.AccountId is { } accountId)
            world.Presence.Check(accountId);
    }

    /// <summary>An owner is never ready: that would hold him in his seat.</summary>
    private static void PassOn(Room room, RoomMember former)
    {
        // Members stand in the order of their coming. With B cut off and C present, C inherits
        // though B came first; if nobody is present, the first person does, which may be the
        // former owner himself while he is still a member.
        if (room.Owner == former.Id && (room.Persons.FirstOrDefault(person => person.IsPresent) ?? room.Persons.FirstOrDefault()) is { } next)
            (room.Owner, next.IsReady) = (next.Id, false);
    }

    private static void AddComputer(Room room, RoomSide side, int place, int fraction)
    {
        // A computer already sits there, so a repeated click ends without a refusal.
        if (room.At(side, place) is { AccountId: null })
            return;
        if (!room.Kind.IsAgainstComputers || side == RoomSide.Bench || !room.Has(side, place) || room.At(side, place) != null)
            throw new Refusal(NotFree);
        // Zero asks for the faction opposite the owner's: 1 % 2 + 1 gives 2, and 2 % 2 + 1 gives
        // 1.
        room.AddComputer(side, place, fraction == 0 ? room.Find(room.Owner)!.Fraction % 2 + 1 : ToFraction(fraction));
    }

    private void Remove(Room room, int memberId)
    {
        // The owner can't remove himself; he has to leave, which passes the room on.
        if (room.Find(memberId) is not { } member || memberId == room.Owner)
            throw new Refusal(NoRight);
        Leave(room, member);
        // A computer's number isn't banned, because Room.AddComputer gives free numbers out again.
        if (member.AccountId is not { } accountId)
            return;
        room.Removed.Add(memberId);
        if (world.PlayerOf(accountId) is { IsAtMainScreen: true } player)
            Tell(player, Operation.Remove, room);
    }

    private static void Move(Room room, RoomMember member, RoomSide side, int place)
    {
        // His own seat is no move, so this passes even when he is ready.
        if (room.At(side, place) == member)
            return;
        // Whoever is ready keeps his seat, so that the others can rely on the line-up until the
        // start.
        if (member.IsReady)
            throw new Refusal(Ready);
        if (!room.Has(side, place) || room.At(side, place) != null)
            throw new Refusal(NotFree);
        (member.Side, member.Place) = (side, place);
    }

    private void AskToSwap(Room room, RoomMember member, int otherId)
    {
        // A computer couldn't answer, and nobody swaps with himself.
        if (room.Find(otherId) is not { AccountId: not null } other || other == member)
            throw new Refusal(NotFree);
        if (member.IsReady || other.IsReady)
            throw new Refusal(Ready);
        // Asking the same person again overwrites the entry and starts the ten seconds anew.
        swaps[(member.Id, otherId)] = World.Now + TimeToSwap;
        Tell(room, otherId, Operation.AskToSwap, ("sendProfile", member.Id), ("name", NameOf(member)));
    }

    private void Swap(RoomMember? asker, RoomMember member)
    {
        // The asker is looked up in the member's own room, so he is null once he has left. Remove
        // stands before the tests of time and readiness: an asking is used up even when one of
        // them then refuses the swap.
        if (asker == null || !swaps.Remove((asker.Id, member.Id), out var end) || end < World.Now || asker.IsReady || member.IsReady)
            throw new Refusal(Ready);
        (asker.Side, asker.Place, member.Side, member.Place) = (member.Side, member.Place, asker.Side, asker.Place);
    }

    private void Invite(Room room, RoomMember host, int guestId)
    {
        if (room.Find(guestId) != null || world.PlayerAs(guestId) is not { } guest || !world.Presence.IsThere(guest.AccountId))
            throw new Refusal(NotFree);
        room.Removed.Remove(guestId);
        // The host gets no refusal, so he doesn't learn from it that he is ignored. The ban has
        // been lifted all the same.
        if (guest.Profile.IsIgnoring(host.Id))
            return;
        var head = AvatarOf(host).Head;
        Tell(guest, Operation.Invite, room, ("sendProfile", host.Id), ("name", NameOf(host)), ("head", head.Atlas), ("headname", head.Name),
            ("isPve", room.Kind.IsAgainstComputers), ("missionName", room.Kind.Title));
    }

    private JsonNode? Decline(Player guest, JsonNode parameters)
    {
        // The host hears of it only while he still sits in the room he invited to; otherwise the
        // answer is dropped silently.
        if (world.PlayerAs(parameters.Number("sendProfile")) is { IsAtMainScreen: true } host && RoomOf(host.AccountId) is { } room && room.Id == parameters.Number("roomId"))
            Tell(host, Operation.Decline, room, ("name", guest.Profile.Name));
        return null;
    }

    private void Chat(Room room, RoomMember member, string text)
    {
        // Clean gives null for a text that can't be used, and then nobody gets anything.
        string line = Writing.Clean(text) ?? throw new Refusal("That can't be said here.");
        var (profile, avatar) = (world.Accounts[member.AccountId!.Value].Profile, AvatarOf(member));
        foreach (var person in room.Persons)
            Tell(room, person.Id, Operation.Chat,
                ("postid", world.Store.NextId("post")), ("profile", member.Id), ("name", profile.Name), ("content", line),
                ("time", new DateTimeOffset(World.Now).ToUnixTimeSeconds().ToString(System.Globalization.CultureInfo.InvariantCulture)),
                ("fraction", member.Fraction), ("head", avatar.Head.Atlas), ("headname", avatar.Head.Name), ("headFrameId", avatar.HeadFrameId),
                ("rankcode", world.Content.Profile.RankOf(profile).Id));
    }

    private void Start(Room room)
    {
        // The owner is already in a battle, as after a double click on start, so there is nothing
        // to do.
        if (battles.BattleOf(room.Find(room.Owner)!.AccountId!.Value) != null)
            return;
        // The first red seat needs a person; on the first blue one a computer will do.
        if (room.At(RoomSide.Red, 1) is not { AccountId: not null } || room.At(RoomSide.Blue, 1) == null)
            throw new Refusal(NotFree);
        var fighters = room.Persons.Where(person => person.Side != RoomSide.Bench).ToList();
        // The owner is let off being ready, because he never is. Watchers on the bench aren't
        // asked. Being in the room by presence also keeps out somebody who is still in another
        // battle.
        if (!fighters.TrueForAll(person => (person.IsReady || person.Id == room.Owner) && person.IsPresent && world.Presence.Of(person.AccountId!.Value) == PlayerState.InRoom))
            throw new Refusal(NotAllReady);
        battles.Start(new RoomBattle(world, room).CreatePlan());
        // The plan is made, so readiness can go: the next battle needs everybody's consent anew.
        foreach (var member in room.Members)
            member.IsReady = false;
        TellAll(room);
    }

    /// <summary>A seat of the other faction belongs to the room alone.</summary>
    private SwitchFractionAnswer SwitchFraction(Player player, SwitchFractionRequest request)
    {
        if (RoomOf(player.AccountId) is not { } room || !world.Content.Battle.Types.Fractions.TryGetValue(request.NewFractionId, out var fraction)
            || ToFraction(fraction.Id) != fraction.Id)
            throw new Refusal(SwitchFractionAnswer.INVALID_FRACTION_ID);
        var member = room.Find(player.Profile.Id)!;
        if (member.Fraction == fraction.Id)
            throw new Refusal(SwitchFractionAnswer.CAN_NOT_SET_THE_SAME_FRACTION_ID);
        // Only the seat changes. The player's profile keeps its faction, and RoomBattle takes the
        // one of the seat.
        member.Fraction = fraction.Id;
        TellAll(room);
        return new() { NewFraction = fraction };
    }

    /// <summary>He is waited for while his line is cut, or while he logs on anew. In the room's own battle nobody is missed.</summary>
    private void Follow(Player player)
    {
        if (RoomOf(player.AccountId) is not { } room)
            return;
        var (member, state) = (room.Find(player.Profile.Id)!, world.Presence.Of(player.AccountId));
        // Each change of state ends the old waiting, so going from cut to offline starts the time
        // anew.
        member.Absence?.Cancel();
        member.Absence = null;
        // The mark is set only while his line holds. If it is cut during the battle, the mark
        // stays true and gives him 5 times 60 seconds instead of 60.
        if (state is not (PlayerState.Cut or PlayerState.Offline))
            member.ComesFromBattle = state == PlayerState.InBattle;
        else
        {
            member.IsReady = false;
            member.Absence = Await(room, member, member.ComesFromBattle ? PatienceAfterBattle : 1);
            // His absence has to be set before this, or he would still count as present and could
            // inherit from himself.
            if (!member.ComesFromBattle)
                PassOn(room, member);
        }
        TellAll(room);
    }

    /// <summary>His seat is kept to the end; the room only as long as for everybody, or the others could do nothing.</summary>
    private Alarm Await(Room room, RoomMember member, int times) => world.After(Patience, () =>
    {
        // The last round ends his membership. Starting with 5, the room is passed on after 60
        // seconds if he owns it, and he leaves after 300; starting with 1, he leaves after 60.
        if (times == 1)
        {
            Leave(room, member);
            return;
        }
        PassOn(room, member);
        // The new alarm replaces the one that has run out, so that Follow and Leave can still
        // cancel the waiting.
        member.Absence = Await(room, member, times - 1);
        TellAll(room);
    });

    private void Welcome(Player player)
    {
        if (RoomOf(player.AccountId) is not { } room)
            return;
        room.Find(player.Profile.Id)!.HasSteppedOut = false;
        // TellAll passes over whoever isn't at the main screen, so he gets the present record
        // here, before the note that refers to it.
        player.Push(Update, Describe(room));
        Tell(player, Operation.Return, room, ("continue", true));
    }

    /// <summary>
    /// Only the two playable factions pass. Anything else throws, so callers can use the result
    /// without testing it.
    /// </summary>
    private static int ToFraction(int number) => number is ChooseProfileRequest.CONFEDERATION or ChooseProfileRequest.RESISTANCE ? number : throw new Refusal(NoRight);

    /// <summary>
    /// The operation and the room go along even when there is no such room, so that the client can
    /// tell which request failed.
    /// </summary>
    private static Refusal Refuse(string code, Operation operation, int roomId) =>
        new(code, new JsonObject { ["module"] = (int)operation, ["roomId"] = roomId });

    private static JsonObject Answer(Operation operation, Room room, params ReadOnlySpan<(string Name, JsonNode? Value)> members)
    {
        var answer = new JsonObject { ["module"] = (int)operation, ["roomId"] = room.Id };
        foreach (var (name, value) in members)
            answer[name] = value;
        return answer;
    }

    private static void Tell(Player player, Operation operation, Room room, params ReadOnlySpan<(string Name, JsonNode? Value)> members) =>
        player.Push(Command, Answer(operation, room, members));

    private void Tell(Room room, int memberId, Operation operation, params ReadOnlySpan<(string Name, JsonNode? Value)> members)
    {
        // Computers, and persons who have gone or aren't at the main screen, are passed over
        // without a word.
        if (room.Find(memberId) is { AccountId: { } accountId } && world.PlayerOf(accountId) is { IsAtMainScreen: true } player)
            Tell(player, operation, room, members);
    }

    private void TellAll(Room room)
    {
        // The room is described anew for each receiver, so all state must be final before this is
        // called.
        foreach (var person in room.Persons)
        {
            if (world.PlayerOf(person.AccountId!.Value) is { IsAtMainScreen: true } player)
                player.Push(Update, Describe(room));
        }
    }

    /// <summary>The record travels as a text.</summary>
    private JsonObject Describe(Room room) => new()
    {
        ["content"] = new JsonObject
        {
            ["roomId"] = room.Id,
            ["owner"] = room.Owner,
            ["missionType"] = room.Kind.Number,
            ["missionId"] = room.Mission.Id,
            ["random"] = room.IsRandom,
            ["obIsOpen"] = room.Has(RoomSide.Bench, 1),
            ["openFrac3"] = 0,
            ["missionName"] = room.Kind.Title,
            ["redSide"] = Describe(room.On(RoomSide.Red)),
            ["blueSide"] = Describe(room.On(RoomSide.Blue)),
            ["obSide"] = Describe(room.On(RoomSide.Bench)),
        }.ToJsonString(),
    };

    private JsonArray Describe(List<RoomMember> members) => new([.. members.Select(member =>
    {
        var avatar = AvatarOf(member);
        return (JsonNode)new JsonObject
        {
            ["pos"] = member.Place,
            ["profile"] = member.Id,
            ["isBot"] = member.AccountId == null,
            ["name"] = NameOf(member),
            ["ready"] = member.IsReady,
            ["inRoom"] = member.IsPresent,
            ["fraction"] = member.Fraction,
            ["difficulty"] = member.Strength,
            ["head"] = avatar.Head.Atlas,
            ["headname"] = avatar.Head.Name,
            ["headFrameId"] = avatar.HeadFrameId,
            ["rankcode"] = member.AccountId is { } accountId ? world.Content.Profile.RankOf(world.Accounts[accountId].Profile).Id : 0,
        };
    })]);

    /// <summary>
    /// Computers go nameless into the record; RoomBattle names them by their strength for the
    /// battle.
    /// </summary>
    private string NameOf(RoomMember member) => member.AccountId is { } accountId ? world.Accounts[accountId].Profile.Name : "";

    /// <summary>
    /// In the room a computer's look follows from the faction of its seat; in battle RoomBattle
    /// builds it from the owner's likeness.
    /// </summary>
    private Avatar AvatarOf(RoomMember member) => member.AccountId is { } accountId
        ? world.Describe(world.Accounts[accountId].Profile).Avatar
        : world.Content.Profile.Looks.AvatarOf(member.Fraction, 0);
}
