namespace Pelvane.Drama;

/// <summary>Which of several steps are waited for.</summary>
public enum ParallelMode
{
    /// <summary>The first one to end cancels the others.</summary>
    Any,
    All,
}
