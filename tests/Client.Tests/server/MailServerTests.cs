/*
 * Checks when the server writes mails to a player, that their goods are paid a single time, and
 * who may fetch them over HTTP. The tests act as ada, whose account is number 1, through the game
 * connection, and look at or change the server's world inside Turn. Claim and MailsOfRanks give
 * them the two results they compare: the error text of a claim and the number of mails about
 * ranks.
 */
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using com.stonecrow.common.utils;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.levels;
using LocalServer;
using LocalServer.Accounts;

namespace Client.Tests.Networking;

public sealed class MailServerTests : ServerTest
{
    [Fact]
    public void The_goods_of_a_mail_are_paid_once()
    {
        int before = 0, mail = 0;
        Turn(server, world =>
        {
            var profile = world.Accounts[1].Profile;
            // The goods are written as product:count, so "1:70" is 70 credits.
            new Mails(world).Send(profile, Reason.GM, "Hello", "", "1:70");
            (before, mail) = (profile.Credits, profile.Mails[^1].Id);
        });

        // Paid, already claimed, and a number that no mail has: only the first of the three may
        // add the 70 credits checked below.
        Assert.Equal("", Claim(mail));
        Assert.Equal($"{Mails.ClaimedText}", Claim(mail));
        Assert.Equal($"{Mails.GoneText}", Claim(mail + 1));
        Turn(server, world => Assert.Equal(before + 70, world.Accounts[1].Profile.Credits));
    }

    [Fact]
    public void A_rank_that_opens_something_brings_one_mail_about_it()
    {
        // Stars for the entry at index 2 lift the player over two ranks at once, so two
        // notifications follow, each answered before the next is awaited.
        Turn(server, world => world.Balances.Add(world.Accounts[1], Balance.Stars, world.Content.Profile.ProfileRanks[2].Stars));
        for (int rank = 2; rank <= 3; rank++)
        {
            ada.Receive<NextProfileRankNotification>();
            ada.Connection.Network.SendMessageAsync(new NotificationAnswer());
        }
        // Polled, because nothing comes back to say that the last NotificationAnswer has been
        // handled.
        Assert.True(TestClient.WaitUntil(() => MailsOfRanks() == 2));
    }

    [Fact]
    public void Whoever_is_through_the_guide_is_welcomed_once()
    {
        int last = 0;
        Turn(server, world => last = world.Content.Profile.NewPlayer.LastGuideStep);
        // The last step is reported twice with a fall back to 0 between, so a server that merely
        // compared each step with the one before would welcome her twice.
        foreach (int step in new[] { last, 0, last })
            ada.Connection.Network.SendMessageAsync(new IdsCommonRequest { Command = "FINISH_NEWBIE", Params = $$"""{"finishNewbie":{{step}}}""" });
        // Its answer comes after them.
        Claim(0);
        Turn(server, world => Assert.Single(world.Accounts[1].Profile.Mails));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Letters_are_for_whoever_signs_for_himself(int signer, bool isAnswered)
    {
        using var bob = new LogonClient(server.Port, "bob");
        bob.LogOn();
        string key = "", secret = "";
        // Signer 1 is ada and signer 2 is bob, who had to log on to be found here. The letters
        // asked for are ada's in both cases, so bob's key and secret must be turned down.
        Turn(server, world => (key, secret) = (world.PlayerOf(signer)!.MailKey, world.PlayerOf(signer)!.MailSecret));
        int ada = 0;
        Turn(server, world => ada = world.Accounts[1].Profile.Id);

        var parameters = new JsonObject { ["roleId"] = $"{ada}" };
        // The signature covers the role and the key, and goes into the parameters before they are
        // encrypted with the secret. The role also stands outside them in plain text.
        parameters["wssign"] = Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes($"roleId={ada}&key={key}")));
        byte[] encrypted = XXTea.Encrypt(Encoding.UTF8.GetBytes(parameters.ToJsonString()), Encoding.UTF8.GetBytes(secret));
        var request = new JsonObject { ["roleId"] = $"{ada}", ["params"] = Convert.ToHexStringLower(encrypted) };
        using var http = new HttpClient();
        using var answer = http.Send(
            new(HttpMethod.Post, new Uri(server.Address, "mail/get")) { Content = new StringContent(request.ToJsonString()) }, TestContext.Current.CancellationToken);
        Assert.Equal(isAnswered, answer.IsSuccessStatusCode);
    }

    private int MailsOfRanks()
    {
        int count = 0;
        Turn(server, world => count = world.Accounts[1].Profile.Mails.Count(mail => mail.Reason == Reason.NEXT_RANK));
        return count;
    }

    /// <summary>What the server says against it.</summary>
    private string Claim(int mailId) => Ask("FETCH_ONE_MAIL", new() { ["mailId"] = mailId }).ErrorCode ?? "";
}
