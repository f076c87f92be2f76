namespace Salon.Net;

public interface INetObject
{
    bool ContainsKey(string key);
    string[] GetKeys();
    int Size();
    object? GetClass(string key);
    string GetDump();

    bool GetBool(string key);
    int GetInt(string key);
    double GetDouble(string key);
    string? GetUtfString(string key);
    int[]? GetIntArray(string key);
    double[]? GetDoubleArray(string key);
    string?[]? GetUtfStringArray(string key);
    INetObject? GetNetObject(string key);
    INetArray? GetNetArray(string key);

    void PutBool(string key, bool value);
    void PutInt(string key, int value);
    void PutDouble(string key, double value);
    void PutUtfString(string key, string? value);
    void PutNetArray(string key, INetArray? value);
}
