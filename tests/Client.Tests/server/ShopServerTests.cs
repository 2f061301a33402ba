/*
 * Checks what the shop, the pass and the clan's share of purchases do with requests from ada. Buy
 * offers the price that the server itself would ask, unless a test shifts it, and Claim and
 * AskPass send commands of the pass and turn a refusal into null. Turn gives the means beforehand
 * and looks at the accounts afterwards. The saved account file serves as proof that a refused
 * purchase has changed nothing.
 */
using System.IO;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Accounts;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.common;

namespace Client.Tests.Networking;

public sealed class ShopServerTests : ServerTest
{
    private const int WrongPrice = BuyGoodsAnswer.STATUS_STRANGE_REQUEST_DATA, TooDear = BuyGoodsAnswer.STATUS_NOT_ENOUGH_MONEY;
    private const int TwicePack = BuyGoodsAnswer.STATUS_START_PACK_UNAVAILABLE;
    /// <summary>
    /// PassPoints is the product that raises the pass; the other two are values of the command's
    /// module.
    /// </summary>
    private const int PassPoints = 5, ClaimLevel = 1, ChangeTask = 7;

    /// <summary>
    /// A discount of -1 offers one less than the price. Article 503 is offered at its right price
    /// and fails only because ada can't pay it.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0, 0)]
    [InlineData(503, 1, 0, TooDear)]
    [InlineData(1, 2, 0, WrongPrice)]
    [InlineData(1, -10, 0, WrongPrice)]
    [InlineData(1, 1, -1, WrongPrice)]
    [InlineData(41, 10, 0, WrongPrice)]
    [InlineData(1301, 1, 0, WrongPrice)]
    [InlineData(703, 1, 0, 0)]
    [InlineData(803, 1, 0, WrongPrice)]
    public void Only_what_is_on_sale_is_sold_and_at_its_price(int id, sbyte amount, int discount, int status)
    {
        string before = Account;
        Assert.Equal(status, Buy(id, amount, discount).Status);
        // The file has to change when something is sold and stay the same when it is refused.
        Assert.Equal(status != 0, before == Account);
    }

    [Fact]
    public void A_pack_is_sold_once()
    {
        // Means enough for more than one pack, so the second refusal isn't about money.
        Turn(server, world => world.Products.Give(world.Accounts[1], "2:1000"));
        Assert.Equal(0, Buy(Goods.ID_FIRST_PACK_NEW).Status);
        Assert.Equal(TwicePack, Buy(Goods.ID_FIRST_PACK_NEW).Status);
    }

    [Fact]
    public void A_reward_of_the_pass_is_claimed_once_and_only_when_it_is_reached()
    {
        Assert.Null(Claim(2, 1));
        // 250 points are enough for level 2, which was refused just before.
        Turn(server, world => world.Products.Give(world.Accounts[1], $"{PassPoints}:250"));
        Assert.NotNull(Claim(2, 1));
        Assert.Null(Claim(2, 1));
        // The other slot of the same level stays closed to her, though the level is reached.
        Assert.Null(Claim(2, 2));
    }

    [Fact]
    public void Tasks_can_be_changed_for_others_except_those_that_everybody_has()
    {
        List<PassTask> tasks = [];
        Turn(server, world => tasks = [.. world.Accounts[1].Pass.Tasks]);
        // Single also proves that just one task is common to everybody.
        int common = tasks.Single(task => task.IsFixed).Id, own = tasks.First(task => !task.IsFixed).Id;
        Assert.Null(AskPass(ChangeTask, ("taskId", common)));
        Assert.NotNull(AskPass(ChangeTask, ("taskId", own)));
        // Read again, because the list above is a copy from before the change. Five tasks remain,
        // one of them new.
        Turn(server, world => tasks = [.. world.Accounts[1].Pass.Tasks]);
        Assert.Equal(5, tasks.Count);
        Assert.DoesNotContain(tasks, task => task.Id == own);
    }

    [Fact]
    public void A_new_season_sends_what_was_left_and_begins_anew()
    {
        Turn(server, world =>
        {
            var account = world.Accounts[1];
            world.Products.Give(account, $"{PassPoints}:1000");
            // Moves the season 42 days back and keeps only the level, as if its awards had never
            // been claimed.
            account.Pass = new() { Season = account.Pass.Season.AddDays(-42), Level = account.Pass.Level };
            // A single point is enough for the server to notice that the season is over and begin
            // the new one.
            world.Products.Give(account, $"{PassPoints}:1");
            Assert.Equal((1, 5), (account.Pass.Level, account.Pass.Tasks.Count));
            // Awards left unclaimed in the old season come in one letter, not one for each level.
            Assert.NotEmpty(Assert.Single(account.Profile.Mails, mail => mail.Reason == Reason.BP_TAKE_LV_AWARD).Goods);
        });
    }

    [Fact]
    public void The_clan_has_its_share_of_a_purchase_if_the_buyer_likes()
    {
        using var bob = new LogonClient(server.Port, "bob");
        bob.LogOn();
        int gold = 0;
        Turn(server, world =>
        {
            var clan = world.Clans.Find(1)!;
            world.Clans.Enter(clan, world.Accounts[1].Profile);
            world.Clans.Enter(clan, world.Accounts[2].Profile);
            world.Products.Give(world.Accounts[1], "2:1000");
            // Noted before the purchases, so that only the clan's shares make a difference.
            gold = world.Accounts[2].Gold;
        });
        Assert.Equal(0, Buy(Goods.ID_FIRST_PACK_NEW).Status);
        // Goes over the same connection ahead of the second purchase, so it is in force for that
        // one.
        ada.Connection.Network.SendMessageAsync(new ClanDonateSettingsRequest { DonateOff = true });
        Assert.Equal(0, Buy(Goods.ID_SECOND_PACK_NEW).Status);
        Turn(server, world =>
        {
            // Two gold from the first pack and nothing from the second, bought after ada had
            // turned the sharing off.
            Assert.Equal(gold + 2, world.Accounts[2].Gold);
            Assert.Equal(ClanHistory.STR_PURCHASE_GOLD, world.Clans.Find(1)!.History[0].Text);
        });
    }

    private string Account => File.ReadAllText(Path.Combine(folder, "accounts", "1.json"));

    /// <summary>
    /// Takes the price from the server's own goods and sales, so the tests need no figures of their
    /// own. Discount is added to it: 0 offers the exact price, and a negative one too little.
    /// </summary>
    private BuyGoodsAnswer Buy(int id, sbyte amount = 1, int discount = 0)
    {
        GoodsPrice price = default;
        Turn(server, world =>
        {
            var goods = world.Content.Profile.Goods.Find(article => article.Id == id)!;
            price = GoodsPrice.Of(goods, new LocalServer.Shop.Sales(world.Content.Profile.Goods).Find(id));
        });
        // Only the currency of the price gets an amount; the other is sent as 0.
        int Cost(CurrencyType currency) => price.Type == currency ? int.Parse(price.Value) + discount : 0;
        return ada.Ask<BuyGoodsAnswer>(new BuyGoodsRequest
        {
            Goods = new Goods { Id = id }, Amount = amount, Gold = Cost(CurrencyType.Gold), Credits = Cost(CurrencyType.Credits), Real = "",
        });
    }

    private JsonNode? Claim(int level, int slot) => AskPass(ClaimLevel, ("level", level), ("idx", slot));

    private JsonNode? AskPass(int module, params (string Name, int Value)[] members)
    {
        var asked = new JsonObject { ["module"] = module };
        foreach (var (name, value) in members)
            asked[name] = value;
        var answer = Ask("BATTLE_PASS", asked);
        // An answer without an error code counts as accepted, and its result is parsed for the
        // caller.
        return string.IsNullOrEmpty(answer.ErrorCode) ? JsonNode.Parse(answer.Result) : null;
    }
}
