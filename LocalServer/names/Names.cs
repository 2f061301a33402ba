using System.Globalization;
using System.Text;
using com.stonecrow.vyr.messages.billing;
using com.stonecrow.vyr.messages.configuration;
using LocalServer.Platform;

namespace LocalServer.Accounts;

internal sealed partial class PlayerAccount
{
    public bool HasRenamed { get; set; }

    /// <summary>The goods of the codes that he has redeemed.</summary>
    public List<int> UsedCodes { get; init; } = [];
}

internal enum NameFault { None, Length, Signs, Blanks, Rude }

/// <summary>What a player types into the small windows: a new name, or a code.</summary>
internal sealed class Names(World world)
{
    public const int Longest = 14;

    private const int RenameCard = 101201, Shortest = 4;

    private static readonly TimeSpan CardRest = TimeSpan.FromDays(3);

    // Labels read these as markup, and calls into rooms are cut at the last one.
    private const string Reserved = "[]{}#¤";

    /// <summary>What is wrong with a name that a player has chosen, for himself or for something of his.</summary>
    public static NameFault FaultOf(string? name)
    {
        if (name == null || Ideographs.Width(name) is var width && width is < Shortest or > Longest)
            return NameFault.Length;
        if (!name.EnumerateRunes().All(IsReadable))
            return NameFault.Signs;
        if (name != name.Trim() || name.Contains("  "))
            return NameFault.Blanks;
        return TextChecks.IsRude(name) ? NameFault.Rude : NameFault.None;
    }

    public void Register(Requests requests)
    {
        requests.Handle<ApproveNameRequest, ApproveNameAnswer>((player, request) =>
            new ApproveNameAnswer { Name = Check(player, request.Name, ApproveNameAnswer.STATUS_TO_SENSITIVEWORDS) });
        requests.Handle<ChangeNameRequest, ChangeNameAnswer>(Rename);
        requests.Handle<RedeemCodeRequest, RedeemCodeAnswer>(Redeem);
        world.Configuring += (account, configuration) => configuration.ChangeNameFreeLevelMax = account.HasRenamed ? 1 : 0;
    }

    /// <summary>Nobody can look like another by what isn't seen, or by an accent that stands apart from its letter.</summary>
    private static bool IsReadable(Rune letter) => !(Reserved + TextChecks.Fillers).Contains(letter.ToString())
        && (letter.Value is >= ' ' and <= '~' || Rune.IsLetterOrDigit(letter) || Rune.IsPunctuation(letter) || IsVowelMark(letter));

    /// <summary>From the Maldives to Cambodia vowels are marks at other letters, and there is no other way to write them.</summary>
    private static bool IsVowelMark(Rune letter) => letter.Value is >= 0x07A6 and <= 0x07B0 or >= 0x0900 and <= 0x109F or >= 0x17B6 and <= 0x17D3
        && Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    /// <summary>The first time is free. Later ones take a card, and then one has to wait for a while.</summary>
    private ChangeNameAnswer Rename(Player player, ChangeNameRequest request)
    {
        string name = Check(player, request.Name, ChangeNameAnswer.STATUS_TO_SENSITIVEWORDS);
        if (player.Account.HasRenamed)
            TakeCard(world, player, RenameCard, CardRest, tooSoon: ChangeNameAnswer.STATUS_COULD_NOT_BE_CHANGED, none: ChangeNameAnswer.STATUS_NOT_ENOUGH_MONEY);
        string former = player.Profile.Name;
        player.Account.Profiles.ForEach(profile => profile.Name = name);
        player.Account.HasRenamed = true;
        if (world.Clans.Of(player.Profile) is { } clan)
            world.Clans.Note(clan, ClanHistory.STR_CHANGE_NAME, player.Profile, former);
        return new() { Name = name };
    }

    /// <summary>Uses up a card that gives a name; the next one can be used only days later.</summary>
    public static void TakeCard(World world, Player player, int card, TimeSpan rest, sbyte tooSoon, sbyte none)
    {
        var uses = player.Account.UsedProducts;
        if (uses.TryGetValue(card, out var last) && World.IsRecent(last, rest))
            throw new Refusal(tooSoon);
        if (!world.Products.TryTake(player.Account, card, 1))
            throw new Refusal(none);
        uses[card] = World.Now;
        player.Push("GET_ITEM_COOL_DOWN", Backpack.Backpack.DescribeRests(player.Account));
    }

    /// <summary>Both answers agree on the statuses but for that of rude words.</summary>
    private string Check(Player player, string? name, sbyte rudeStatus)
    {
        sbyte? refusal = FaultOf(name) switch
        {
            NameFault.Length => ChangeNameAnswer.STATUS_NOT_VALID_LENGTH,
            NameFault.Signs => ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS,
            NameFault.Blanks => ChangeNameAnswer.STATUS_TO_MUCH_SPACES,
            NameFault.Rude => rudeStatus,
            _ => IsTaken(player, name!) ? ChangeNameAnswer.STATUS_NOT_UNIQUE_NAME : null,
        };
        return refusal is { } status ? throw new Refusal(status) : name!;
    }

    private bool IsTaken(Player player, string name) =>
        world.Commanders.Find(name) != null || (world.FindByName(name) is { } owner && owner.Id != player.AccountId);

    private RedeemCodeAnswer Redeem(Player player, RedeemCodeRequest request)
    {
        if (world.Content.Profile.Codes.Find(code => code.Sku.Equals(request.Code?.Trim(), StringComparison.OrdinalIgnoreCase)) is not { } goods)
            return new() { ErrorCode = "There is no such code." };
        if (player.Account.UsedCodes.Contains(goods.Id))
            return new() { ErrorCode = "You have used this code already." };
        player.Account.UsedCodes.Add(goods.Id);
        world.Balances.Add(player.Account, Balance.Gold, goods.GiveGold);
        world.Balances.Add(player.Account, Balance.Credits, goods.GiveCredits);
        world.Balances.Add(player.Account, Balance.Tickets, goods.GiveTokens);
        foreach (var boost in goods.GiveBoosts)
            world.Boosts.Add(player.Account, boost.Id, 1);
        return new() { Success = true, Goods = goods };
    }
}
