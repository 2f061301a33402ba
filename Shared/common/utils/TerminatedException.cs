using com.stonecrow.common.logging;

namespace com.stonecrow.common.utils;

/// <summary>Raised from a read whose owner wants no more data.</summary>
public class TerminatedException : SCException
{
}
