using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.client.entities;

/// <summary>The player's own profile.</summary>
public partial class ClientProfile(Profile profile)
{
    public Profile Profile => profile;
}
