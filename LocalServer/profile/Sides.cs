namespace LocalServer.Profiles;

/// <summary>Every account has a commander in each faction and plays one of them. Changing the side takes a new logon.</summary>
internal sealed class Sides(World world)
{
    /// <summary>Second commanders are numbered like the account's first one, above this: first ones stay numbered like their accounts.</summary>
    private const int FirstSecond = 50_000_000;

    public void Register(Requests requests)
    {
        requests.Handle<ChooseProfileRequest, ChooseProfileAnswer>(Choose);
        world.Configuring += (account, configuration) => configuration.Secondary = world.Describe(OtherOf(account));
    }

    private PlayerProfile OtherOf(PlayerAccount account)
    {
        if (account.Profiles.Count > 1)
            return account.Profiles[1];
        var (first, start) = (account.Profile, world.Content.Profile.NewPlayer);
        var second = new PlayerProfile
        {
            Id = FirstSecond + first.Id,
            Name = first.Name,
            Fraction = Fraction.CONFEDERATION_ID + Fraction.RESISTANCE_ID - first.Fraction,
            Credits = start.Credits,
            Boosts = new Dictionary<int, int>(start.Boosts),
        };
        account.Profiles.Add(second);
        return second;
    }

    /// <summary>Not while something is under way that would be booked to the other one. Clients ask again after a cut.</summary>
    private ChooseProfileAnswer Choose(Player player, ChooseProfileRequest request)
    {
        var account = player.Account;
        if (account.Profiles.Find(profile => profile.Id == request.ChosenProfile?.Id) is not { } chosen)
            return new() { Status = ChooseProfileAnswer.STATUS_COULD_NOT_SAVE };
        if (chosen == account.Profile)
            return new();
        if (!world.Presence.IsThere(account.Id) || account.UnseenResults.Count + account.Profile.RunningMatches.Count > 0)
            return new() { Status = ChooseProfileAnswer.STATUS_COULD_NOT_SAVE };
        world.Presence.Take(account.Id, this);
        account.Profiles.Reverse();
        return new();
    }
}
