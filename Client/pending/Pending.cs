global using Pending;

// Types and members that callers need before their owners have them. This folder is to become empty.
namespace Pending;

internal static class Unbuilt
{
    public static NotImplementedException Yet => new();
}
