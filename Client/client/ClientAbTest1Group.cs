/*
 * Names two test groups; Unknown is zero, the default value.
 */
namespace com.stonecrow.vyr.config;

public enum ClientAbTest1Group
{
    Unknown,
    Group1,
    Group2,
}
