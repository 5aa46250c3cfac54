/*
 * Holds pointer buttons as single bits that Input tests by mask.
 */
namespace Quarn;

[Flags]
public enum PointerButtons
{
    /// <summary>
    /// Never reads as down: masking with it gives 0.
    /// </summary>
    None = 0,
    Primary = 1,
    Secondary = 2,
    Middle = 4,
}
