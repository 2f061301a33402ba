/*
 * Checks the services around the game itself: payments and notices over HTTP, and the binding of a
 * phone with its reward. A payment is posted to the server's pages but read back over ada's game
 * connection, so the two sides must agree on the account. The notices are read from a file in the
 * data folder, whose content and time the test sets.
 */
using System.IO;
using System.Net.Http;
using System.Text.Json.Nodes;
using com.stonecrow.vyr.messages.billing;
using com.stonecrow.vyr.messages.common;
using LocalServer;

namespace Client.Tests.Networking;

public sealed class PlatformServerTests : ServerTest
{
    [Theory]
    [InlineData("secret of ada", "60", 60)]
    [InlineData("a guess", "60", 0)]
    [InlineData("secret of ada", "-60", 0)]
    public void What_was_booked_is_credited_once(string secret, string number, int tickets)
    {
        using var http = new HttpClient();
        var purchase = new JsonObject { ["openId"] = "ada", ["openKey"] = secret, ["number"] = number };
        // The status of this answer isn't checked; what counts is the balance asked for below.
        http.Send(new(HttpMethod.Post, new Uri(server.Address, "pay")) { Content = new StringContent(purchase.ToJsonString()) },
            TestContext.Current.CancellationToken);

        // The second answer must still be 60, not 120. The Amount of 9999 in the request has no
        // influence on it.
        for (int i = 0; i < 2; i++)
            Assert.Equal(tickets, ada.Ask<PallonCheckBalanceAnswer>(new PallonCheckBalanceRequest { Amount = 9999 }).Ticket);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void A_code_bears_few_guesses_and_brings_one_reward(int guesses, bool isBound)
    {
        // The code is picked out as all digits of the message, so the message must contain no
        // others.
        string code = string.Concat(((string)Command("BIND_PHONE", new() { ["phone"] = "+1234567" })["msg"]!).Where(char.IsDigit));
        for (int i = 0; i < guesses; i++)
            Assert.False((bool)Command("VERIFY_PHONE", new() { ["code"] = "guess" })["ret"]!);

        // After two wrong guesses the code works in the first round and not in the second; after
        // three it works in neither. The reward follows the code each time.
        foreach (bool isGranted in new[] { isBound, false })
        {
            Assert.Equal(isGranted, (bool)Command("VERIFY_PHONE", new() { ["code"] = code })["ret"]!);
            Assert.Equal(isGranted, (bool)Command("GET_COMMON_REWARD", new() { ["id"] = 9 })["result"]!);
        }
    }

    [Fact]
    public void What_the_operator_is_still_writing_comes_when_it_is_whole()
    {
        using var http = new HttpClient();
        string path = Path.Combine(folder, "notices.json"), whole = """[{"Title":"Hello"}]""";
        // The first nine characters are broken JSON. While the file's time is newer, the last
        // whole text is still served; once it lies an hour back, the broken file counts as it is
        // and the list is empty.
        Assert.Equal([whole, whole, "[]"], [Read(whole, 0), Read(whole[..9], 1), Read(whole[..9], -1)]);

        string Read(string text, int hoursAhead)
        {
            File.WriteAllText(path, text);
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow.AddHours(hoursAhead));
            return http.GetStringAsync(new Uri(server.Address, "notice"), TestContext.Current.CancellationToken).Result;
        }
    }
}
