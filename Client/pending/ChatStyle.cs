/*
 * An enum without named values; its default is the number 0.
 */
namespace Pending;

public enum ChatStyle { }
