namespace LocalServer.Accounts;

internal enum Balance { Gold, Tickets, Credits, Tokens, Experience, Stars }

/// <summary>The one place where a balance changes. Clients never work one out: they are told.</summary>
internal sealed class Balances(World world)
{
    /// <summary>With the account's number.</summary>
    public event Action<int>? StarsChanged, ExperienceChanged;

    /// <summary>Adds to the balance or takes from it; refuses the request when there isn't enough.</summary>
    /// <param name="isDeed">Not what is given back, nor a price that may be: tasks would pay for it again and again.</param>
    public void Add(PlayerAccount account, Balance balance, int amount, bool isDeed = true)
    {
        long sum = (long)Get(account, balance) + amount;
        if (sum < 0)
            throw new Refusal();
        Set(account, balance, (int)Math.Min(sum, int.MaxValue));
        if (isDeed)
            Note(account.Profile, balance, amount);
        if (amount != 0 && world.PlayerOf(account.Id) is { IsAtMainScreen: true } player)
            Tell(player, balance);
        if (balance == Balance.Stars)
            StarsChanged?.Invoke(account.Id);
        if (balance == Balance.Experience)
            ExperienceChanged?.Invoke(account.Id);
    }

    /// <summary>For a client that has been away.</summary>
    public static void TellAll(Player player)
    {
        foreach (var balance in Enum.GetValues<Balance>())
            Tell(player, balance);
    }

    public static void Tell(Player player, Balance balance)
    {
        int value = Get(player.Account, balance);
        player.Send(balance switch
        {
            Balance.Gold => new SetAccountGold(value),
            Balance.Tickets => new SetAccountTicket(value),
            Balance.Credits => new SetProfileCredits { Value = value },
            Balance.Tokens => new SetProfileTokens { Value = value },
            Balance.Experience => new SetExperience { Value = value },
            _ => new SetStars { Value = value },
        });
    }

    private void Note(PlayerProfile profile, Balance balance, int amount)
    {
        if (balance == Balance.Credits)
            world.Deeds.Note(profile, amount > 0 ? "credits_earned" : "credits_spent", Math.Abs(amount));
        else if (balance == Balance.Gold)
            world.Deeds.Note(profile, "gold_spent", -amount);
    }

    public static int Get(PlayerAccount account, Balance balance) => balance switch
    {
        Balance.Gold => account.Gold,
        Balance.Tickets => account.Tickets,
        Balance.Credits => account.Profile.Credits,
        Balance.Tokens => account.Profile.Tokens,
        Balance.Experience => account.Profile.Experience,
        _ => account.Profile.Stars,
    };

    private static void Set(PlayerAccount account, Balance balance, int value) => _ = balance switch
    {
        Balance.Gold => account.Gold = value,
        Balance.Tickets => account.Tickets = value,
        Balance.Credits => account.Profile.Credits = value,
        Balance.Tokens => account.Profile.Tokens = value,
        Balance.Experience => account.Profile.Experience = value,
        _ => account.Profile.Stars = value,
    };
}
