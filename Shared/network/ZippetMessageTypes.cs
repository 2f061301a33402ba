using System.Collections.Frozen;
using System.Threading;

namespace com.stonecrow.common.network;

/// <summary>
/// The message types whose bodies travel compressed, in both directions. All connections of one
/// client share one object, so the list of the last login also holds for its battles.
/// </summary>
public sealed class ZippetMessageTypes
{
    private const int ClientErrorMessage = 102;

    private FrozenSet<int> types = [ClientErrorMessage];

    public IReadOnlyCollection<int> Types => Volatile.Read(ref types);

    public bool Contains(int messageType) => Volatile.Read(ref types).Contains(messageType);

    /// <summary>Replaces the whole list; a connection sees the old one or the new one, never a mixture.</summary>
    public void Replace(IEnumerable<int> messageTypes) => Volatile.Write(ref types, messageTypes.ToFrozenSet());
}
