namespace PvCommon.Http;

/// <summary>Hands out a received body without copying it.</summary>
public interface IDownloadData
{
    byte[] CurrentData { get; }
}
