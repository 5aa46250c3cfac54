namespace Pelvane.Gloamvale;

/// <summary>A table of any record type.</summary>
internal interface IMasterTable
{
    Type RecordType { get; }

    void Fill(Array rows, MasterRepository repository);
}
