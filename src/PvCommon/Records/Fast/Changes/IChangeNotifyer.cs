namespace GeneratedCommon.Perf.Serialization;

public interface IChangeNotifyer
{
    /// <summary>Tells that the part at a path has changed.</summary>
    void Change(Indexes i);
}
