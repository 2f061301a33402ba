/*
 * These tests cover the common, faction and private chat of the local server with two clients, ada
 * and bob. Start creates a server on the test's folder and logs both on; Stop ends all three but
 * leaves the folder, so Stop followed by Start is a restart that shows what was saved. Requests go
 * through Ask, what the other side hears comes through Receive, and ServerTest.Turn changes the
 * world directly where waiting or playing would take too long.
 */
using System.IO;
using LocalServer;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.chat;
using com.stonecrow.vyr.messages.chat.commonchat;
using com.stonecrow.vyr.messages.chat.fraction;
using com.stonecrow.vyr.messages.chat.privatechat;

namespace Client.Tests.Networking;

public sealed class ChatServerTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    /// <summary>
    /// Server and clients are replaced together on a restart, so they aren't readonly, and a client
    /// taken from them earlier is disposed by then.
    /// </summary>
    private GameServer server;
    private LogonClient ada, bob;

    public ChatServerTests() => (server, ada, bob) = Start();

    /// <summary>
    /// Only the Id is filled in, which is what these requests need to name somebody. It is read
    /// anew on each use and so follows the current client after a restart.
    /// </summary>
    private PublicProfile Ada => new() { Id = ada.Configuration.CurrentProfile.Id };

    private PublicProfile Bob => new() { Id = bob.Configuration.CurrentProfile.Id };

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// A null means that the line is refused. Outer spaces are cut off, the five letters of "idiot"
    /// become five stars and the ¤ signs are dropped, while a line of characters that show nothing
    /// counts as empty and a line break isn't accepted.
    /// </summary>
    [Theory]
    [InlineData("  Hello [b]there  ", "Hello [b]there")]
    [InlineData("You idiot", "You *****")]
    [InlineData("5¤CustomRoom¤Join me", "5CustomRoomJoin me")]
    [InlineData("   ", null)]
    [InlineData("\u200B\u3164\u2800", null)]
    [InlineData("one\ntwo", null)]
    public void WhatIsWrittenReachesAllOthersAsItMayBeRead(string written, string? read)
    {
        // Free and NoFilter are set in the request, yet the word is still masked: what the client
        // claims doesn't switch the filter off.
        var answer = ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = written, Free = true, NoFilter = true });
        Assert.Equal(read, answer.Post?.Text);
        if (read == null)
            Assert.Equal(CommonChatPostAnswer.STATUS_INVALID_TEXT, answer.Status);
        else
            Assert.Equal(read, bob.Receive<CommonChatPostNotification>().Post.Text);
    }

    /// <summary>
    /// Five lines in a row pass and the sixth brings the ban, which the writer and the others in
    /// the room are told about. The ban is kept with the account, so it holds after the restart
    /// too.
    /// </summary>
    [Fact]
    public void WhoeverFloodsTheChatIsSilentForAMinuteAlsoAfterARestart()
    {
        for (int i = 0; i < 5; i++)
            Assert.True(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "Line " + i }).Confirm);
        Assert.Equal(CommonChatPostAnswer.STATUS_CHAT_BAN, ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "Line 6" }).Status);
        Assert.Equal(60, ada.Receive<ChatBanNotification>().Seconds);
        Assert.Equal(Ada.Id, bob.Receive<RoommateChatBanNotification>().Roommate.Id);

        Stop();
        (server, ada, bob) = Start();
        Assert.Equal([Ada.Id], bob.Ask<CommonChatJoinAnswer>(new CommonChatJoinRequest()).BannedIdentifiers);
        Assert.False(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "And now?" }).Confirm);
        // Moving the end of the ban to the present lifts it without waiting out the minute.
        ServerTest.Turn(server, world => world.Accounts[1].ChatBan = World.Now);
        Assert.True(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "At last" }).Confirm);
    }

    /// <summary>
    /// Muting works on lines already written: the history that bob gets on joining shrinks from one
    /// post to none. Ada belongs to no clan, so the faction's channel refuses her.
    /// </summary>
    [Fact]
    public void AMutedPlayerIsReadNoMoreAndAClanSpeaksForItsFaction()
    {
        Assert.True(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "Hello" }).Confirm);
        Assert.Single(bob.Ask<CommonChatJoinAnswer>(new CommonChatJoinRequest()).Posts);
        Assert.Equal(Ada.Id, bob.Ask<CommonChatIgnoreAnswer>(new CommonChatIgnoreRequest { Participant = Ada }).Profile.Id);
        Assert.Empty(bob.Ask<CommonChatJoinAnswer>(new CommonChatJoinRequest()).Posts);
        Assert.Equal(FractionChatJoinAnswer.STATUS_DOES_NOT_BELONG_TO_CLAN, ada.Ask<FractionChatJoinAnswer>(new FractionChatJoinRequest()).Status);
    }

    /// <summary>Clients would take it for one of the server's own, and read its signs.</summary>
    [Fact]
    public void WhatSomebodyHasWrittenIsGoneWithHisFile()
    {
        Assert.True(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "{Hello" }).Confirm);
        // The server is stopped before the file is deleted, so it can't write the account back,
        // and it finds the file missing when it starts. The line itself was stored elsewhere and
        // has to go with its writer.
        Stop();
        File.Delete(Path.Combine(folder, "accounts", "1.json"));
        (server, ada, bob) = Start();
        Assert.Empty(bob.Ask<CommonChatJoinAnswer>(new CommonChatJoinRequest()).Posts);
    }

    /// <summary>
    /// Ada joins the channel while she is in the clan and stays connected after leaving it. The
    /// second history request must fail all the same, so membership has to be checked on each
    /// request and not just on joining.
    /// </summary>
    [Fact]
    public void WhoeverHasLostHisClanReadsItsChannelsNoMore()
    {
        ServerTest.Turn(server, world => world.Clans.Enter(ClanIn(world), world.Accounts[1].Profile));
        Assert.True(ada.Ask<FractionChatJoinAnswer>(new FractionChatJoinRequest()).Confirm);
        Assert.True(ada.Ask<FractionChatHistoryAnswer>(new FractionChatHistoryRequest { MessageId = 1 }).Confirm);
        ServerTest.Turn(server, world => world.Clans.Leave(ClanIn(world), world.Accounts[1].Profile));
        Assert.False(ada.Ask<FractionChatHistoryAnswer>(new FractionChatHistoryRequest { MessageId = 1 }).Confirm);

        // This relies on the world having at least one clan from the start; First would throw
        // otherwise.
        static LocalServer.Accounts.ClanRecord ClanIn(World world) => world.Clans.Find(world.Clans.All.First().Id)!;
    }

    [Fact]
    public void ARoomOfTwoKeepsWhatIsUnreadUntilOneOfThemHasHadEnough()
    {
        Assert.True(ada.Ask<PrivateChatNewRoomAnswer>(new PrivateChatNewRoomRequest { ToId = Bob.Id }).Created);
        Assert.Equal(Ada.Id, bob.Receive<PrivateChatNewRoomNotification>().Profile.Profile.Id);
        Assert.Empty(ada.Ask<PrivateChatJoinAnswer>(new PrivateChatJoinRequest { To = Bob }).Posts);
        Assert.True(ada.Ask<PrivateChatPostAnswer>(new PrivateChatPostRequest { Text = "Are you there?" }).Confirm);
        Assert.Equal(1, bob.Receive<PrivateChatUnreadCountNotification>().ChatProfile.Unread);

        // The restart comes while the post is unread, so the count of 1 below must come from what
        // was saved.
        Stop();
        (server, ada, bob) = Start();
        Assert.Equal(1, bob.Ask<LoginToChatAnswer>(new LoginToChatRequest()).PrivateParticipants.Single().Unread);
        var post = bob.Ask<PrivateChatJoinAnswer>(new PrivateChatJoinRequest { To = Ada }).Posts.Single();
        // Nothing is awaited here. The login request that follows on the same connection can show
        // 0 because the server handles it after this one.
        bob.Connection.Network.SendMessageAsync(new PrivateChatReadRequest { Post = post });
        Assert.Equal(0, bob.Ask<LoginToChatAnswer>(new LoginToChatRequest()).PrivateParticipants.Single().Unread);

        // Ignoring removes the room from bob's list only. Ada can still join it, but her post is
        // denied.
        Assert.True(bob.Ask<PrivateChatIgnoreAnswer>(new PrivateChatIgnoreRequest { Participant = Ada }).Confirm);
        Assert.Empty(bob.Ask<LoginToChatAnswer>(new LoginToChatRequest()).PrivateParticipants);
        ada.Ask<PrivateChatJoinAnswer>(new PrivateChatJoinRequest { To = Bob });
        Assert.Equal(PrivateChatPostAnswer.STATUS_SERVER_POST_DENIED, ada.Ask<PrivateChatPostAnswer>(new PrivateChatPostRequest { Text = "Hello?" }).Status);
        Assert.Equal(PrivateChatNewRoomAnswer.STATUS_SELF_ROOM, ada.Ask<PrivateChatNewRoomAnswer>(new PrivateChatNewRoomRequest { ToId = Ada.Id }).Status);
    }

    /// <summary>
    /// The list holds 20 partners. Ada first gets bob's room and then 20 others, which push bob
    /// out, while bob's own list keeps her. When bob writes again he returns to her list, and
    /// others[0], quiet the longest, has to make way.
    /// </summary>
    [Fact]
    public void ANewRoomTakesThePlaceOfTheOneThatHasBeenQuietLongest()
    {
        Talk(bob, Ada);
        for (int i = 0; i < 20; i++)
        {
            // Each request is ada's own with another user id, so it registers a separate account
            // with no client of its own.
            var request = ada.CreateRegistrationRequest();
            request.SocialProfile.UserId = "partner " + i;
            Assert.True(ada.Ask<RegistrationAnswer>(request).Confirm);
        }
        List<int> others = [];
        ServerTest.Turn(server, world => others.AddRange(world.Accounts.All.Where(account => account.UserId?.StartsWith("partner ") == true).Select(account => account.Profile.Id)));
        // The rooms are opened in the order of the list, which makes others[0] the oldest of them.
        others.ForEach(id => Talk(ada, new PublicProfile { Id = id }));
        Assert.Equal(others.Order(), PartnersOf(ada).Order());
        Assert.Equal([Ada.Id], PartnersOf(bob));

        Talk(bob, Ada);
        Assert.Equal(others.Skip(1).Append(Bob.Id).Order(), PartnersOf(ada).Order());
        // Losing the place in the list doesn't delete the room, as its one post can still be read.
        Assert.Single(ada.Ask<PrivateChatJoinAnswer>(new PrivateChatJoinRequest { To = new() { Id = others[0] } }).Posts);
    }

    private static IEnumerable<int> PartnersOf(LogonClient client) =>
        client.Ask<LoginToChatAnswer>(new LoginToChatRequest()).PrivateParticipants.Select(partner => partner.Profile.Id);

    /// <summary>Opens the room and writes a line, however many he has written just now.</summary>
    private void Talk(LogonClient client, PublicProfile partner)
    {
        Assert.True(client.Ask<PrivateChatNewRoomAnswer>(new PrivateChatNewRoomRequest { To = partner }).Confirm);
        Assert.True(client.Ask<PrivateChatJoinAnswer>(new PrivateChatJoinRequest { To = partner }).Confirm);
        var post = new PrivateChatPostRequest { Text = "Hello" };
        // Writing to 20 partners in a row runs into the flood ban after five lines. A refusal is
        // taken for that ban, which is ended by setting it to the present, and the same post is
        // sent again.
        if (client.Ask<PrivateChatPostAnswer>(post).Confirm)
            return;
        ServerTest.Turn(server, world => world.FindByProfile(client.Configuration.CurrentProfile.Id)!.ChatBan = World.Now);
        Assert.True(client.Ask<PrivateChatPostAnswer>(post).Confirm);
    }

    /// <summary>
    /// Port and folder are the same on each start, so a server that still runs must be stopped
    /// first. In a fresh folder ada logs on first and gets account 1, which the tests count on when
    /// they use Accounts[1] or 1.json.
    /// </summary>
    private (GameServer Server, LogonClient Ada, LogonClient Bob) Start()
    {
        var started = new GameServer(new ServerSettings { Port = 23720, HttpPort = 24720, DataFolder = folder });
        LogonClient[] clients = [new(started.Port, "ada"), new(started.Port, "bob")];
        Array.ForEach(clients, client => client.LogOn());
        return (started, clients[0], clients[1]);
    }

    /// <summary>
    /// The clients hang up before the server goes. The folder is kept for the next Start, and
    /// Dispose deletes it.
    /// </summary>
    private void Stop()
    {
        ada.Dispose();
        bob.Dispose();
        server.Dispose();
    }
}
