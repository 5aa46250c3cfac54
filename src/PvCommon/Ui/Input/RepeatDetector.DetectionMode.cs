/*
 * Selects by bits what RepeatDetector.Add records: Press | Release (3) takes both, None nothing.
 */
namespace PvCommon.Input;

public sealed partial class RepeatDetector
{
    [Flags]
    public enum DetectionMode
    {
        None = 0,
        Press = 1,
        Release = 2,
    }
}
